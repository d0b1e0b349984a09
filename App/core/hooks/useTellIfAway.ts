import {useCallback, useState} from 'react';

import {dialog} from '../platform/dialog';
import {naSessao} from '../session/naSessao';
import {useOnTop} from './useOnTop';

/**
 * For the end of something sent: whoever has left the screen or sheet by then hears of it in a dialog, wherever he is.
 * `if (!tellIfAway('Sucesso!', 'Seu atendimento foi registrado.')) navigate('SaeScreen');`
 * True means that he has left, so that there is nothing more to do here.
 */
export function useTellIfAway(): (title: string, message?: string) => boolean {
  const isOnTop = useOnTop();
  const [isSameSession] = useState(naSessao);
  return useCallback(
    (title, message) => {
      if (isOnTop()) return false;
      if (isSameSession()) dialog.alert(title, message);
      return true;
    },
    [isOnTop, isSameSession],
  );
}
