import {useCallback, useEffect, useRef} from 'react';

import {useOnTop} from './useOnTop';

/**
 * `wait(1000, action)` acts after so many milliseconds, unless the student has left the screen by then or another wait
 * has begun.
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
