import {useCallback, useRef} from 'react';

import {dialog, type DialogButton} from '../platform/dialog';

/** Two quick taps would otherwise open two dialogs, and a "yes" in both would run the action twice. */
export function useQuestion(): (title: string, message: string, buttons: DialogButton[]) => void {
  const isOpen = useRef(false);
  return useCallback((title, message, buttons) => {
    if (isOpen.current) return;
    isOpen.current = true;
    const answerWith = (onPress?: () => void) => () => {
      isOpen.current = false;
      onPress?.();
    };
    dialog.alert(
      title,
      message,
      buttons.map(({onPress, ...button}) => ({...button, onPress: answerWith(onPress)})),
    );
  }, []);
}
