import {Keyboard} from 'react-native';

let isUp = false;

/**
 * Whether the phone's keyboard is open. Components read it with `useSyncExternalStore(keyboard.listen,
 * keyboard.isUp)`.
 */
export const keyboard = {
  isUp: (): boolean => isUp,
  listen(listener: () => void): () => void {
    // Assumes that the keyboard is closed. If Android has closed the app's window while the keyboard was open, it never
    // reports that the keyboard is gone.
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
