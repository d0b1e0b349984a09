import {Keyboard} from 'react-native';

const EVENTS = ['keyboardDidShow', 'keyboardDidHide'] as const;

/** Whether the phone's keyboard is up: `useSyncExternalStore(keyboard.listen, keyboard.isUp)`. */
export const keyboard = {
  isUp: (): boolean => Keyboard.isVisible(),
  listen(listener: () => void): () => void {
    const subscriptions = EVENTS.map(event => Keyboard.addListener(event, listener));
    return () => subscriptions.forEach(subscription => subscription.remove());
  },
};
