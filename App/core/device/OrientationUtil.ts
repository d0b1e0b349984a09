/**
 * Does nothing. It is meant for iPhones, where it would keep the screen upright. Android phones and tablets, for
 * which this app is built, may be turned freely.
 */
export class OrientationUtil {
  private static instance?: OrientationUtil;

  static getInstance(): OrientationUtil {
    return (OrientationUtil.instance ??= new OrientationUtil());
  }

  lockPortraitIfIos(): void {}
}
