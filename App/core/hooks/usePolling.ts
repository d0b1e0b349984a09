import {useEffect, useEffectEvent} from 'react';

import {foreground} from '../platform/phone/foreground';
import {useOnTop} from './useOnTop';

/**
 * Calls `ask` at a fixed interval until `isOver` is true. The first call comes after one interval. No call is made
 * while the student is on another screen or in another app.
 */
export function usePolling(ask: () => void, milliseconds: number, isOver: boolean): void {
  const isOnTop = useOnTop();
  const latest = useEffectEvent(ask);
  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => {
      if (isOnTop() && foreground.isActive()) latest();
    }, milliseconds);
    return () => clearInterval(timer);
  }, [isOver, isOnTop, milliseconds]);
}
