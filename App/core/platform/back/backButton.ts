import {BackHandler, type NativeEventSubscription} from 'react-native';

import {backHandlers, type BackHandlerFunction} from './backHandlers';

const handlers = backHandlers();
let subscription: NativeEventSubscription | undefined;

/** The phone's back button. */
export const backButton = {
  /**
   * Registers a handler for going back. With `isAbove`, for sheets and dialogs above the screens, it is called before
   * all handlers of screens; within each group the latest comes first. A handler that returns true has dealt with it,
   * and no further one is called.
   */
  onBack(handler: BackHandlerFunction, isAbove?: boolean): () => void {
    const remove = handlers.add(handler, isAbove);
    // Android calls the latest subscription first. Subscribing again keeps this one ahead of the navigation library's
    // own.
    subscription?.remove();
    subscription = BackHandler.addEventListener('hardwareBackPress', handlers.press);
    return remove;
  },
  /** Calls the handlers as if the student had pressed the back button. Gives false if none of them returned true. */
  press: handlers.press,
  leaveApp: (): void => BackHandler.exitApp(),
};
