/** Android phones and tablets turn freely, so that there is nothing to lock. */
export class OrientationUtil {
  private static instance?: OrientationUtil;

  static getInstance(): OrientationUtil {
    return (OrientationUtil.instance ??= new OrientationUtil());
  }

  lockPortraitIfIos(): void {}
}
