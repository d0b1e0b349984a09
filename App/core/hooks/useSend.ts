import {useCallback, useLayoutEffect, useRef, useState} from 'react';
import {captureSession} from '../session/captureSession';

/**
 * Sends one thing at a time. A call made while an earlier one is still running is ignored and resolves with
 * undefined. A call also resolves with undefined if the session has changed by the time the answer arrives. If
 * `sender` rejects, the call rejects as well.
 */
export function useSend<A extends unknown[], R>(sender: (...args: A) => Promise<R>) {
  const latestSender = useRef(sender);
  const sending = useRef(false);
  const [isSending, setIsSending] = useState(false);

  useLayoutEffect(() => {
    latestSender.current = sender;
  });

  const send = useCallback(async (...args: A): Promise<R | undefined> => {
    if (sending.current) return undefined;
    sending.current = true;
    setIsSending(true);
    const isCurrent = captureSession();
    try {
      const result = await latestSender.current(...args);
      return isCurrent() ? result : undefined;
    } catch (error) {
      if (isCurrent()) throw error;
      return undefined;
    } finally {
      sending.current = false;
      setIsSending(false);
    }
  }, []);

  return {send, flEnviando: isSending};
}
