import {BackHandler, type NativeEventSubscription} from 'react-native';

import {backHandlers, type BackHandlerFunction} from './backHandlers';

const handlers = backHandlers();
let subscription: NativeEventSubscription | undefined;

export const backButton = {
  /** The first handler that returns true ends the call. Sheets and dialogs (`isAbove`) come first. */
  onBack(handler: BackHandlerFunction, isAbove?: boolean): () => void {
    const remove = handlers.add(handler, isAbove);
    // Android calls the latest listener first. The navigation library's own would go back without asking.
    subscription?.remove();
    subscription = BackHandler.addEventListener('hardwareBackPress', handlers.press);
    return remove;
  },
  /** Gives false if no handler returned true. */
  press: handlers.press,
  leaveApp: (): void => BackHandler.exitApp(),
};
