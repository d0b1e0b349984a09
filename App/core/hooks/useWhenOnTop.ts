import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useLayoutEffect, useRef} from 'react';

import {useOnTop} from './useOnTop';

/**
 * Gives `action` back for late answers: called while another screen covers this one, it acts once this one is on top
 * again, with what the latest call gave it; otherwise at once. Once the screen has gone, never.
 */
export function useWhenOnTop<A extends unknown[]>(action: (...args: A) => void): (...args: A) => void {
  const navigation = useContext(NavigationContext);
  const isOnTop = useOnTop();
  const latest = useRef(action);
  const waiting = useRef<A>(undefined);

  useLayoutEffect(() => {
    latest.current = action;
  });

  const act = useCallback(() => {
    const args = waiting.current;
    if (!args || !isOnTop()) return;
    waiting.current = undefined;
    latest.current(...args);
  }, [isOnTop]);
  useEffect(() => navigation?.addListener('focus', act), [navigation, act]);

  return useCallback(
    (...args) => {
      waiting.current = args;
      act();
    },
    [act],
  );
}
