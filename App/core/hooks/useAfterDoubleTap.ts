import {useEffect, useState} from 'react';

import {doubleTapMs} from '../platform/phone/doubleTap';

/**
 * Gives false until 400 milliseconds after the component has appeared, then true. A control stays inactive that long,
 * because the second tap of a quick double tap, which was meant for what stood in its place before, would otherwise
 * press it.
 */
export function useAfterDoubleTap(): boolean {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // The time counts from the first frame that shows the component: a slow phone renders late and delivers the
    // second tap late, too.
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
