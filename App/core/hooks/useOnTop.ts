import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useRef} from 'react';

/** Check it after each `await`, before navigating, opening something or showing an alert. */
export function useOnTop(): () => boolean {
  const navigation = useContext(NavigationContext);
  const mounted = useRef(false);

  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);

  return useCallback(() => mounted.current && (navigation?.isFocused() ?? true), [navigation]);
}
