import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useLayoutEffect, useRef} from 'react';

import {useOnTop} from './useOnTop';

/**
 * Wraps `action` for answers that arrive late. If the screen is visible, a call runs the action at once. If another
 * screen covers it, the action runs as soon as this screen is visible again, once, with the arguments of the latest
 * call. After the screen has closed, it never runs.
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
