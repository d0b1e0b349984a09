import {NavigationContext} from '@react-navigation/native';
import {useContext, useLayoutEffect} from 'react';

import {sceneChanged} from './scene';

/**
 * Draws nothing, but keeps the second of two taps from what has just appeared, and from what shows once that has gone.
 * Screens, sheets and messages have it; so does each content that changes in place, where one button can take another
 * one's place: `<Appeared key={passo} />`.
 */
export function Appeared() {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    // A covered screen that still loads takes no touch from the one on top.
    const tell = () => {
      if (navigation?.isFocused() ?? true) sceneChanged();
    };
    tell();
    return tell;
  }, [navigation]);
  return null;
}
