import {setStatusBarHidden} from 'expo-status-bar';

/** The app without the phone's status bar. */
export const wholeScreen = {
  enter: (): void => setStatusBarHidden(true, 'fade'),
  leave: (): void => setStatusBarHidden(false, 'fade'),
  /** Hears when the student leaves it by a way that isn't the app's; a phone has none. */
  onLeft:
    (_listener: () => void): (() => void) =>
    () => {},
};
