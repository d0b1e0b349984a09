import {BackHandler} from 'react-native';

/** The phone's back button. */
export const backButton = {
  /** The handler registered last is asked first; one that answers true ends the matter. */
  onBack(handler: () => boolean): () => void {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  /** Plays the button where there is none; false when no handler took it. The phone has its own. */
  press: (): boolean => false,
  /** Puts the app into the background. */
  leaveApp: (): void => BackHandler.exitApp(),
};
