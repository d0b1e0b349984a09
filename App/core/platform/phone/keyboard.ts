import {Keyboard} from 'react-native';

let isUp = false;

export const keyboard = {
  isUp: (): boolean => isUp,
  listen(listener: () => void): () => void {
    // Android never reports that the keyboard is gone if it has closed the app's window meanwhile.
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
