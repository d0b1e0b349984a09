import {Alert} from 'react-native';

import {foreground} from './phone/foreground';
import {sceneChanged} from './scene';

export interface DialogButton {
  text: string;
  onPress?: () => void;
  style?: 'cancel' | 'destructive' | 'default';
}
export interface DialogOptions {
  cancelable?: boolean;
  onDismiss?: () => void;
}
export interface Dialog extends DialogOptions {
  title: string;
  message?: string;
  buttons: DialogButton[];
}

/** Android closes an open dialog, perhaps unread, for the next one, and drops one shown in the background. */
const waiting: (() => void)[] = [];
let shown: (() => void) | undefined;
/** If Android recreates the app's window, an open dialog vanishes unreported: later ones would wait for ever. */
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

/** Shows one dialog after the other. A dialog without buttons gets an "OK". */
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
