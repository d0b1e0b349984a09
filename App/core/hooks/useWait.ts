import {useCallback, useEffect, useRef} from 'react';

import {useOnTop} from './useOnTop';

/** Drops an action if the student has left the screen by then, or if a later call has replaced it. */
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
