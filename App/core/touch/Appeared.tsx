import {NavigationContext} from '@react-navigation/native';
import {useContext, useLayoutEffect} from 'react';

import {sceneChanged} from '../platform/scene';

/** Blocks touches briefly when it mounts or its `key` changes: a second tap would hit what is new. */
export function Appeared() {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    // While a covered screen finishes loading, the student must still be able to use the visible one.
    const tell = () => {
      if (navigation?.isFocused() ?? true) sceneChanged();
    };
    tell();
    return tell;
  }, [navigation]);
  return null;
}
