import {Alert} from 'react-native';

import {sceneChanged} from '../touch/scene';
import {foreground} from './phone/foreground';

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

/** The phone would close an open dialog, unread, for the next one, and forget one that comes while the app is away. */
const waiting: (() => void)[] = [];
let shown: (() => void) | undefined;
/** A phone that has drawn the app anew, for another text size say, never tells how the open dialog ended. */
let unsure = false;

function showNext() {
  if (shown || !foreground.isActive()) return;
  shown = waiting.shift();
  unsure = false;
  shown?.();
}
foreground.onReturn(() => {
  unsure = shown !== undefined;
  showNext();
});

/** Asks or tells in a dialog over everything, one after the other; without buttons it gets an "OK". */
export const dialog = {
  alert(title: string, message?: string, buttons?: DialogButton[], options?: DialogOptions): void {
    const ending = (action?: () => void) => () => {
      if (shown === open) shown = undefined;
      sceneChanged();
      showNext();
      action?.();
    };
    const open = () =>
      Alert.alert(
        title,
        message,
        (buttons?.length ? buttons : [{text: 'OK'}]).map((button: DialogButton) => ({
          ...button,
          onPress: ending(button.onPress),
        })),
        {...options, onDismiss: ending(options?.onDismiss)},
      );
    if (unsure) shown = undefined;
    waiting.push(open);
    showNext();
  },
};
