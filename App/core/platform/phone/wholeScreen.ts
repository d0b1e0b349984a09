import {setStatusBarHidden} from 'expo-status-bar';

export const wholeScreen = {
  enter: (): void => setStatusBarHidden(true, 'fade'),
  leave: (): void => setStatusBarHidden(false, 'fade'),
  /** Only in a browser can the student leave the full screen without the app, with the Escape key. */
  onLeft:
    (_listener: () => void): (() => void) =>
    () => {},
};
