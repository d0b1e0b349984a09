import {useCallback, useState} from 'react';

import {dialog} from '../platform/dialog';
import {captureSession} from '../session/captureSession';
import {useOnTop} from './useOnTop';

/**
 * Tells the result of a send to a student who has left the screen or closed the sheet meanwhile. In that case the
 * returned function shows the text in a dialog and gives true, and the caller has nothing more to do. If the student
 * is still there it gives false, and the screen shows the result itself:
 *
 *     if (!tellIfAway('Sucesso!', 'Seu atendimento foi registrado.')) navigate('SaeScreen');
 */
export function useTellIfAway(): (title: string, message?: string) => boolean {
  const isOnTop = useOnTop();
  const [isSameSession] = useState(captureSession);
  return useCallback(
    (title, message) => {
      if (isOnTop()) return false;
      if (isSameSession()) dialog.alert(title, message);
      return true;
    },
    [isOnTop, isSameSession],
  );
}
