import {BackHandler, type NativeEventSubscription} from 'react-native';

import {backHandlers, type BackHandlerFunction} from './backHandlers';

const handlers = backHandlers();
let subscription: NativeEventSubscription | undefined;

/** The phone's back button. */
export const backButton = {
  /**
   * The handler registered last is asked first, those of what lies above the screens before all others; one that
   * answers true ends the matter.
   */
  onBack(handler: BackHandlerFunction, isAbove?: boolean): () => void {
    const remove = handlers.add(handler, isAbove);
    // The navigation container listens too, and is to be asked last.
    subscription?.remove();
    subscription = BackHandler.addEventListener('hardwareBackPress', handlers.press);
    return remove;
  },
  /** Asks the handlers; false when none took it. */
  press: handlers.press,
  /** Puts the app into the background. */
  leaveApp: (): void => BackHandler.exitApp(),
};
