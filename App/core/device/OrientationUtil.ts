/** Does nothing on Android: phones and tablets may turn freely there, so no orientation is locked. */
export class OrientationUtil {
  private static instance?: OrientationUtil;

  static getInstance(): OrientationUtil {
    return (OrientationUtil.instance ??= new OrientationUtil());
  }

  lockPortraitIfIos(): void {}
}
