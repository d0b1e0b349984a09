import {Alert} from 'react-native';

import {foreground} from './phone/foreground';
import {sceneChanged} from './scene';

export interface DialogButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive' | 'default';
}
export interface DialogOptions {
  /** Whether a tap outside the dialog, or the back button, closes it. Otherwise only its buttons do. */
  cancelable?: boolean;
  onDismiss?: () => void;
}
export interface Dialog extends DialogOptions {
  title: string;
  message?: string;
  buttons: DialogButton[];
}

/**
 * Dialogs that wait until the open one is closed and the app is in the foreground. They must wait, because Android
 * closes an open dialog, perhaps unread, when the next one is shown, and drops a dialog that is shown while the app
 * is in the background.
 */
const waiting: (() => void)[] = [];
let shown: (() => void) | undefined;
/**
 * Whether the open dialog may have vanished. Android can recreate the app's window while the student is in another
 * app, for instance after a change of the text size. The dialog is then gone, but Android never reports that it was
 * closed.
 */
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

/**
 * Shows messages and questions in a dialog above everything else, one after the other. A dialog without buttons gets
 * an "OK".
 */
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
