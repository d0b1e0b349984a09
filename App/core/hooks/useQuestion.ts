import {useCallback, useRef} from 'react';

import {dialog, type DialogButton} from '../platform/dialog';

/** Asks before something that can't be taken back. Two quick taps ask once: a second "yes" would do it again. */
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
