import {Keyboard} from 'react-native';

let isUp = false;

/** Whether the phone's keyboard is up: `useSyncExternalStore(keyboard.listen, keyboard.isUp)`. */
export const keyboard = {
  isUp: (): boolean => isUp,
  listen(listener: () => void): () => void {
    // Android doesn't tell of one that went together with its window, and the app may get a new window.
    isUp = false;
    const change = (now: boolean) => () => {
      isUp = now;
      listener();
    };
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', change(true)),
      Keyboard.addListener('keyboardDidHide', change(false)),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  },
};
