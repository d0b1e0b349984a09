import {useContext, useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

import {segurarTela} from '../navigation/telaSegurada';
import {backButton} from '../platform/back/backButton';
import {HoldContext} from '../touch/HoldArea';
import {useFocused} from './useFocused';
import {useOnTop} from './useOnTop';
import {useTellIfAway} from './useTellIfAway';

const LONGEST_HOLD_MS = 20_000;

/**
 * Holds the screen still while something is sent whose end the student has to learn: `useHoldScreen(flEnviando)`. Its
 * fields and buttons take no touch, and neither going back nor the menu nor the app bar leads away. The same holds for
 * the sheet that calls it, and for those open over a screen that does; messages and dialogs that come meanwhile can be
 * answered. After 20 seconds the ways out open again, and only the content stays held.
 *
 * Gives `useTellIfAway` back, for whoever has left by the end.
 */
export function useHoldScreen(flSegurar: boolean): ReturnType<typeof useTellIfAway> {
  const isOnTop = useOnTop();
  const isFocused = useFocused();
  const {hold} = useContext(HoldContext);
  const [isLong, setIsLong] = useState(false);
  const isShut = flSegurar && !isLong;

  useEffect(() => {
    if (!flSegurar) return undefined;
    Keyboard.dismiss();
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

  return useTellIfAway();
}
