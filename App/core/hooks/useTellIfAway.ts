import {useCallback, useState} from 'react';

import {dialog} from '../platform/dialog';
import {captureSession} from '../session/captureSession';
import {useOnTop} from './useOnTop';

/** Gives true if the student has left the screen: the caller then has nothing more to tell. */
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
