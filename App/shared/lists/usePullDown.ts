/*
 * Measures how far a list is pulled down, for a loading indicator. A press while the list stands
 * at its top starts the pull, and movement updates the distance. Letting go sets it back to 0 and
 * calls `onPulled` if it had reached `FAR`.
 */
import {type RefObject, useEffect, useEffectEvent, useState} from 'react';

// By how many points the loading indicator moves for one point of the finger.
const RESISTANCE = 0.5;
// From how many points on the list loads again when the student lets go.
const FAR = 48;

const heightOf = (event: MouseEvent | TouchEvent) =>
  'touches' in event ? (event.touches[0]?.clientY ?? 0) : event.clientY;

export function usePullDown(area: RefObject<unknown>, onPulled: () => void): number {
  const [pulled, setPulled] = useState(0);
  // Reads the latest `pulled` and `onPulled`, so the listeners needn't be attached anew at each
  // move.
  const finish = useEffectEvent(() => {
    if (pulled >= FAR) onPulled();
    setPulled(0);
  });

  useEffect(() => {
    const element = area.current as HTMLElement;
    let start: number | null = null;
    const down = (event: MouseEvent | TouchEvent) => {
      start = element.firstElementChild?.scrollTop === 0 ? heightOf(event) : null;
    };
    const move = (event: MouseEvent | TouchEvent) => {
      // A finger 96 points down gives 48, just enough to load; from 144 on the result stays at 72,
      // and upward it stays at 0.
      if (start !== null) setPulled(Math.min(Math.max((heightOf(event) - start) * RESISTANCE, 0), FAR * 1.5));
    };
    const up = () => {
      if (start !== null) finish();
      start = null;
    };
    const listeners = new AbortController();
    const {signal} = listeners;
    element.addEventListener('touchstart', down, {signal, passive: true});
    element.addEventListener('touchmove', move, {signal, passive: true});
    element.addEventListener('touchend', up, {signal});
    element.addEventListener('touchcancel', up, {signal});
    element.addEventListener('mousedown', down, {signal});
    // On the window, so that a pull goes on when the mouse leaves the list.
    addEventListener('mousemove', move, {signal});
    addEventListener('mouseup', up, {signal});
    return () => listeners.abort();
  }, [area]);

  return pulled;
}
