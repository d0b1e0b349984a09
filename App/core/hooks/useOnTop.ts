import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useRef} from 'react';

/**
 * Tells whether the screen that asked is still there and on top. A late answer navigates, opens something or
 * raises an alert only then.
 */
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
