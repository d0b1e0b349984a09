import {Alert} from 'react-native';

export interface DialogButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive' | 'default';
}
export interface DialogOptions {
  /** A tap outside or the back button closes the dialog; otherwise only its buttons do. */
  cancelable?: boolean;
  onDismiss?: () => void;
}
export interface Dialog extends DialogOptions {
  title: string;
  message?: string;
  buttons: DialogButton[];
}

/** Asks or tells in a dialog over everything; without buttons it gets an "OK". */
export const dialog = {
  alert: (title: string, message?: string, buttons?: DialogButton[], options?: DialogOptions): void =>
    Alert.alert(title, message, buttons, options),
};
