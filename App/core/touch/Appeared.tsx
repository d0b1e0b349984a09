import {NavigationContext} from '@react-navigation/native';
import {useContext, useLayoutEffect} from 'react';

import {sceneChanged} from '../platform/scene';

/**
 * Blocks touches for a moment when it mounts and when it unmounts; it draws nothing. Otherwise the second tap of a
 * quick double tap would press whatever has just appeared under the finger.
 *
 * Screens, sheets and messages already contain an `Appeared`. Add one where a part of the screen is replaced, so that
 * one button can take another button's position: `<Appeared key={passo} />`.
 */
export function Appeared() {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    // Blocks touches only if this screen is visible. When a covered screen finishes loading, the student must still
    // be able to use the visible screen.
    const tell = () => {
      if (navigation?.isFocused() ?? true) sceneChanged();
    };
    tell();
    return tell;
  }, [navigation]);
  return null;
}
