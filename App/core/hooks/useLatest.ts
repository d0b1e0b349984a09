import {useCallback, useEffect, useRef} from 'react';
import {naSessao} from '../session/naSessao';

/**
 * Hands out tickets for loads. A ticket holds until the next one is taken, the screen has gone or the session
 * has changed: an answer is written only while its ticket holds.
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
    const isCurrent = naSessao();
    return () => ticket === latest.current && isCurrent();
  }, []);
}
