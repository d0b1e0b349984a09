import {useCallback, useEffect, useRef} from 'react';
import {captureSession} from '../session/captureSession';

/** Call the returned function when a load starts. Its result tells whether the answer is still wanted. */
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
