import {useCallback, useRef} from 'react';

import {dialog, type DialogButton} from '../platform/dialog';

/**
 * Shows a dialog with a question, such as the confirmation before a deletion. While the dialog is open, further calls
 * are ignored. Two quick taps would otherwise open two dialogs, and answering "yes" in both would run the action
 * twice.
 */
export function useQuestion(): (titulo: string, mensagem: string, respostas: DialogButton[]) => void {
  const flAberta = useRef(false);
  return useCallback((titulo, mensagem, respostas) => {
    if (flAberta.current) return;
    flAberta.current = true;
    const responder = (onPress?: () => void) => () => {
      flAberta.current = false;
      onPress?.();
    };
    dialog.alert(
      titulo,
      mensagem,
      respostas.map(({onPress, ...resposta}) => ({...resposta, onPress: responder(onPress)})),
    );
  }, []);
}
