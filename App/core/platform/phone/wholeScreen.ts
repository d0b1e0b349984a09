import {setStatusBarHidden} from 'expo-status-bar';

/** Hides the phone's status bar, so that a video can fill the whole screen. */
export const wholeScreen = {
  enter: (): void => setStatusBarHidden(true, 'fade'),
  leave: (): void => setStatusBarHidden(false, 'fade'),
  /**
   * Only needed in the browser, where the student can leave the full screen with the Escape key. Does nothing on a
   * phone.
   */
  onLeft:
    (_listener: () => void): (() => void) =>
    () => {},
};
