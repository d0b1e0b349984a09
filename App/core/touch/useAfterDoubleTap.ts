import {useEffect, useState} from 'react';

import {doubleTapMs} from '../platform/phone/doubleTap';

/**
 * Whether a control that has just appeared may react to touches: false at first, true after 400 milliseconds. Without
 * this wait, the second tap of a quick double tap would press the new control, although it was meant for what stood
 * in the same place before.
 */
export function useAfterDoubleTap(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // The wait begins with the first frame that shows the component, because a slow phone renders late and delivers
    // the second tap late, too.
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
