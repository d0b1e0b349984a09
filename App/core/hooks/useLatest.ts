import {useCallback, useEffect, useRef} from 'react';
import {captureSession} from '../session/captureSession';

/**
 * Helps to ignore answers that arrive too late. Call the returned function when a load starts. It gives a second
 * function, which tells whether the answer of this load is still wanted: it returns true until the next load starts,
 * the component unmounts or the session changes.
 */
export function useLatest(): () => () => boolean {
  const latest = useRef(0);

  useEffect(
    () => () => {
      latest.current++;
    },
    [],
  );

  return useCallback(() => {
    const ticket = ++latest.current;
    const isCurrent = captureSession();
    return () => ticket === latest.current && isCurrent();
  }, []);
}
