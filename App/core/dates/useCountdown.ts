import {useCallback, useEffect, useEffectEvent} from 'react';

import {useBoolean} from './useBoolean';
import {useCounter} from './useCounter';

interface CountdownOptions {
  countStart?: number;
  intervalMs?: number;
  /** Where it stops, 0 by default. */
  countStop?: number;
  isIncrement?: boolean;
  onCountStop?: () => void;
}

/** A count that goes by one each interval while it is started, and stops by itself at its limit. */
export function useCountdown({
  countStart = 0,
  intervalMs = 1000,
  countStop = 0,
  isIncrement = false,
  onCountStop,
}: CountdownOptions) {
  const {count, setCount, reset} = useCounter(countStart);
  const {value: isRunning, setTrue: startCountdown, setFalse: stopCountdown} = useBoolean(false);

  const step = useEffectEvent(() => {
    const isOver = isIncrement ? count >= countStop : count <= countStop;
    if (isOver) {
      stopCountdown();
      onCountStop?.();
    } else {
      setCount(isIncrement ? Math.min(count + 1, countStop) : Math.max(count - 1, countStop));
    }
  });

  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => step(), intervalMs);
    return () => clearInterval(timer);
  }, [isRunning, intervalMs]);

  const resetCountdown = useCallback(() => {
    stopCountdown();
    reset();
  }, [reset, stopCountdown]);

  return [count, {startCountdown, stopCountdown, resetCountdown}] as const;
}
