import {BackHandler, type NativeEventSubscription} from 'react-native';

import {backHandlers, type BackHandlerFunction} from './backHandlers';

const handlers = backHandlers();
let subscription: NativeEventSubscription | undefined;

/** The phone's back button, with the handlers that decide what happens when the student presses it. */
export const backButton = {
  /**
   * Registers a handler for going back. A handler that returns true has dealt with it, and the remaining handlers
   * aren't called. The latest handler is called first. Sheets and dialogs, which lie above the screens, pass
   * `isAbove`; their handlers are called before those of all screens.
   */
  onBack(handler: BackHandlerFunction, isAbove?: boolean): () => void {
    const remove = handlers.add(handler, isAbove);
    // Android calls the latest listener first. Registering this one again puts it before the listener of the
    // navigation library, which would otherwise go back without asking the handlers.
    subscription?.remove();
    subscription = BackHandler.addEventListener('hardwareBackPress', handlers.press);
    return remove;
  },
  /** Calls the handlers as if the student had pressed the back button. Gives false if none of them returned true. */
  press: handlers.press,
  leaveApp: (): void => BackHandler.exitApp(),
};
