/*
 * Wraps an async function so that one call runs at a time and the outcome of a call is dropped if
 * the session has changed meanwhile. The ref `sending` does the blocking, while the state
 * `isSending` is for display.
 */
import {useCallback, useLayoutEffect, useRef, useState} from 'react';
import {captureSession} from '../session/captureSession';

/** Gives undefined while an earlier call runs, or if the session has changed. Rejects if `sender` does. */
export function useSend<A extends unknown[], R>(sender: (...args: A) => Promise<R>) {
  const latestSender = useRef(sender);
  const sending = useRef(false);
  const [isSending, setIsSending] = useState(false);

  useLayoutEffect(() => {
    latestSender.current = sender;
  });

  const send = useCallback(async (...args: A): Promise<R | undefined> => {
    // State changes only with the next render, so two taps within one render would both find
    // `isSending` false.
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
