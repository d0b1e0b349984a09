import {useContext, useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

import {holdScreen} from '../navigation/heldScreen';
import {backButton} from '../platform/back/backButton';
import {HoldContext} from '../touch/HoldArea';
import {useFocused} from './useFocused';
import {useOnTop} from './useOnTop';
import {useTellIfAway} from './useTellIfAway';

const LONGEST_HOLD_MS = 20_000;

/**
 * Blocks the screen while something is being sent whose result the student must see: `useHoldScreen(flEnviando)`.
 *
 * 1. Fields and buttons of the screen ignore touches. Going back, the menu and the app bar are blocked as well.
 * 2. Sheets opened over the screen are blocked too. A sheet can also call this hook itself. Messages and dialogs that
 *    appear meanwhile can be answered.
 * 3. After 20 seconds the student may leave the screen again, but its fields and buttons stay blocked.
 *
 * Returns the function of `useTellIfAway`, which tells the result to a student who has left the screen.
 */
export function useHoldScreen(shouldHold: boolean): ReturnType<typeof useTellIfAway> {
  const isOnTop = useOnTop();
  const isFocused = useFocused();
  const {hold} = useContext(HoldContext);
  const [isLong, setIsLong] = useState(false);
  const isShut = shouldHold && !isLong;

  useEffect(() => {
    if (!shouldHold) return undefined;
    Keyboard.dismiss();
    const timer = setTimeout(() => setIsLong(true), LONGEST_HOLD_MS);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [shouldHold]);
  useEffect(() => (shouldHold ? hold(isShut) : undefined), [shouldHold, isShut, hold]);
  // With `true`, the back button calls this handler before those of sheets that are already open. Otherwise the back
  // button would close such a sheet.
  useEffect(() => (isShut ? backButton.onBack(isOnTop, true) : undefined), [isShut, isOnTop]);
  useEffect(() => (isShut && isFocused ? holdScreen() : undefined), [isShut, isFocused]);

  return useTellIfAway();
}
