import {useCallback, useLayoutEffect, useRef, useState} from 'react';
import {naSessao} from '../session/naSessao';

/**
 * One send at a time: a call made while another runs is refused and resolves with nothing. So does one whose
 * session has changed meanwhile. A sender that rejects rejects here too.
 */
export function useSend<A extends unknown[], R>(sender: (...args: A) => Promise<R>) {
  const latestSender = useRef(sender);
  const sending = useRef(false);
  const [flEnviando, setFlEnviando] = useState(false);

  useLayoutEffect(() => {
    latestSender.current = sender;
  });

  const send = useCallback(async (...args: A): Promise<R | undefined> => {
    if (sending.current) return undefined;
    sending.current = true;
    setFlEnviando(true);
    const isCurrent = naSessao();
    try {
      const result = await latestSender.current(...args);
      return isCurrent() ? result : undefined;
    } catch (error) {
      if (isCurrent()) throw error;
      return undefined;
    } finally {
      sending.current = false;
      setFlEnviando(false);
    }
  }, []);

  return {send, flEnviando};
}
