import {useEffect, useState} from 'react';

const DOUBLE_TAP_MS = 400;

/**
 * False for a moment after the caller has been drawn. The second tap of two on what stood there before, or on what
 * opened the caller, lands on it, and was never meant for it.
 */
export function useAfterDoubleTap(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // A slow phone draws late, and brings the second tap later still.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setReady(true), DOUBLE_TAP_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return ready;
}
