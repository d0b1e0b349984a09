/**
 * Would keep an iPhone's screen upright. On Android it does nothing, because phones and tablets may turn freely
 * there.
 */
export class OrientationUtil {
  private static instance?: OrientationUtil;

  static getInstance(): OrientationUtil {
    return (OrientationUtil.instance ??= new OrientationUtil());
  }

  lockPortraitIfIos(): void {}
}
