import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useRef} from 'react';

/**
 * Gives a function that tells whether the calling screen is still open and visible. Check it after each `await`
 * before navigating, opening something or showing an alert: otherwise a late answer would disturb the student on
 * another screen.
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
