import {useEffect, useState} from 'react';

import {doubleTapMs} from '../platform/phone/doubleTap';

/** The second tap of a double tap would press the new control, though it was meant for what stood there. */
export function useAfterDoubleTap(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // From the first frame on, because a slow phone renders late and delivers the second tap late, too.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setReady(true), doubleTapMs());
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return ready;
}
