import {Keyboard} from 'react-native';

let isUp = false;

/**
 * Whether the phone's keyboard is open. Components read it with `useSyncExternalStore(keyboard.listen,
 * keyboard.isUp)`.
 */
export const keyboard = {
  isUp: (): boolean => isUp,
  listen(listener: () => void): () => void {
    // Starts with "closed": if Android closes the app's window while the keyboard is open, it never reports that the
    // keyboard was closed.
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
