import {useCallback, useContext, useEffect, useRef, useState} from 'react';
import {Keyboard} from 'react-native';

import {segurarTela} from '../navigation/telaSegurada';
import {backButton} from '../platform/back/backButton';
import {dialog} from '../platform/dialog';
import {naSessao} from '../session/naSessao';
import {HoldContext} from '../touch/HoldArea';
import {useFocused} from './useFocused';
import {useOnTop} from './useOnTop';

const LONGEST_HOLD_MS = 20_000;

/**
 * Holds the screen still while something is sent whose end the student has to learn: `useHoldScreen(flEnviando)`. Its
 * fields and buttons take no touch, and neither going back nor the menu nor the app bar leads away. The same holds for
 * the sheet that calls it, and for those open over a screen that does; messages and dialogs that come meanwhile can be
 * answered. After 20 seconds the ways out open again, and only the content stays held.
 *
 * Whoever has left by the end hears of it in a dialog, wherever he is:
 * `if (!tellIfAway('Sucesso!', 'Seu atendimento foi registrado.')) navigate('SaeScreen');`
 * True means that he has left, so that there is nothing more to do here.
 */
export function useHoldScreen(flSegurar: boolean): (title: string, message?: string) => boolean {
  const isOnTop = useOnTop();
  const isFocused = useFocused();
  const {hold} = useContext(HoldContext);
  const isSameSession = useRef<() => boolean>(undefined);
  const [isLong, setIsLong] = useState(false);
  const isShut = flSegurar && !isLong;

  useEffect(() => {
    if (!flSegurar) return undefined;
    Keyboard.dismiss();
    isSameSession.current = naSessao();
    const timer = setTimeout(() => setIsLong(true), LONGEST_HOLD_MS);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [flSegurar]);
  useEffect(() => (flSegurar ? hold(isShut) : undefined), [flSegurar, isShut, hold]);
  // Asked before the sheets that were open already, which would close.
  useEffect(() => (isShut ? backButton.onBack(isOnTop, true) : undefined), [isShut, isOnTop]);
  useEffect(() => (isShut && isFocused ? segurarTela() : undefined), [isShut, isFocused]);

  return useCallback(
    (title, message) => {
      if (isOnTop()) return false;
      if (isSameSession.current?.() !== false) dialog.alert(title, message);
      return true;
    },
    [isOnTop],
  );
}
