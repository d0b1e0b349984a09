import {Alert} from 'react-native';

import {sceneChanged} from '../touch/scene';
import {foreground} from './phone/foreground';

export interface DialogButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive' | 'default';
}
export interface DialogOptions {
  /** A tap outside the dialog or the back button closes it. Otherwise only its buttons do. */
  cancelable?: boolean;
  onDismiss?: () => void;
}
export interface Dialog extends DialogOptions {
  title: string;
  message?: string;
  buttons: DialogButton[];
}

/**
 * Dialogs that wait until the open one is closed and the app is in the foreground. Android would close the open
 * dialog, perhaps unread, when the next one comes, and would drop a dialog that comes while the app is in the
 * background.
 */
const waiting: (() => void)[] = [];
let shown: (() => void) | undefined;
/**
 * True after the student has returned to the app while a dialog was open. Android may have recreated the app's window
 * meanwhile, for instance after a change of the text size. The dialog is then gone, but Android never reports that it
 * was closed.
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
