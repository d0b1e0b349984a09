import {useCallback, useEffect, useRef} from 'react';
import {captureSession} from '../session/captureSession';

/**
 * Tells whether an answer is still wanted. Call the returned function when a load starts: it gives a function that
 * returns true until the next load starts, the component unmounts or the session changes. An answer that arrives
 * after that must be ignored.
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
