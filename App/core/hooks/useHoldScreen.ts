import {useContext, useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

import {holdScreen} from '../navigation/heldScreen';
import {backButton} from '../platform/back/backButton';
import {HoldContext} from '../touch/HoldArea';
import {useFocused} from './useFocused';
import {useOnTop} from './useOnTop';
import {useTellIfAway} from './useTellIfAway';

const LONGEST_HOLD_MS = 20_000;

/** Blocks touches, going back and the menu. After 20 seconds the student may leave, but not use the form. */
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
  // With `true` it comes before the handlers of open sheets, which the back button would otherwise close.
  useEffect(() => (isShut ? backButton.onBack(isOnTop, true) : undefined), [isShut, isOnTop]);
  useEffect(() => (isShut && isFocused ? holdScreen() : undefined), [isShut, isFocused]);

  return useTellIfAway();
}
