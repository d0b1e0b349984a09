/*
 * Calls `ask` at a fixed interval while the screen is on top and the app is active. A tick that
 * finds either untrue is skipped, not made up for later.
 */
import {useEffect, useEffectEvent} from 'react';

import {foreground} from '../platform/phone/foreground';
import {useOnTop} from './useOnTop';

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
