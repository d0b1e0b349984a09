import {useCallback, useEffect, useRef} from 'react';

import {useOnTop} from './useOnTop';

/**
 * Gives a function that runs an action later: `wait(1000, action)` runs it after one second. The action is dropped if
 * the student has left the screen by then, or if `wait` is called again before.
 */
export function useWait(): (milliseconds: number, action: () => void) => void {
  const isOnTop = useOnTop();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (milliseconds, action) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        if (isOnTop()) action();
      }, milliseconds);
    },
    [isOnTop],
  );
}
