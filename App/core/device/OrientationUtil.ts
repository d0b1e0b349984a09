/**
 * The app calls `lockPortraitIfIos` at its start. It would keep the screen of an iPhone upright. This app is built
 * for Android only, where the student may turn the screen, so the method does nothing.
 */
export class OrientationUtil {
  private static instance?: OrientationUtil;

  static getInstance(): OrientationUtil {
    return (OrientationUtil.instance ??= new OrientationUtil());
  }

  lockPortraitIfIos(): void {}
}
