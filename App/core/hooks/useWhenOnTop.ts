/*
 * Runs an action at once if the screen is on top, and otherwise keeps its arguments in `waiting`
 * until a focus event. The returned function and the focus listener share `act`, which takes the
 * arguments out as it runs.
 */
import {NavigationContext} from '@react-navigation/native';
import {useCallback, useContext, useEffect, useLayoutEffect, useRef} from 'react';

import {useOnTop} from './useOnTop';

/** Under another screen, the latest call waits until this screen is visible. */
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
    // Emptied before the action runs: a call made by the action itself then keeps its new
    // arguments, and the next focus doesn't repeat this one.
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
