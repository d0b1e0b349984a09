/*
 * Counts up or down to a limit, one unit per interval. A run holds the value and the moment it
 * began with, and each tick works out the count from these and the clock. `startCountdown` sets a
 * run, its effect keeps one timer waiting, and `step` or another control clears the run.
 */
import {useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState} from 'react';

import {useCounter} from './useCounter';

interface CountdownOptions {
  countStart?: number;
  intervalMs?: number;
  countStop?: number;
  isIncrement?: boolean;
  onCountStop?: () => void;
}

interface Run {
  from: number;
  since: number;
}

/** Reckons with the time that has passed, because timers stand still while the phone sleeps. */
export function useCountdown({
  countStart = 0,
  intervalMs = 1000,
  countStop = 0,
  isIncrement = false,
  onCountStop,
}: CountdownOptions) {
  const {count, setCount} = useCounter(countStart);
  const [run, setRun] = useState<Run>();
  // Lets the controls read the newest values without being rebuilt.
  const latest = useRef({count, countStart});
  useLayoutEffect(() => {
    latest.current = {count, countStart};
  });

  const step = useEffectEvent(({from, since}: Run) => {
    // A clock that was set back would give a negative number, hence the 0.
    const intervals = Math.max(Math.floor((Date.now() - since) / intervalMs), 0);
    const distance = Math.max(isIncrement ? countStop - from : from - countStop, 0);
    const gone = Math.min(intervals, distance);
    setCount(isIncrement ? from + gone : from - gone);
    // The run ends one interval after the limit is reached: from 3, the third tick shows 0 and the
    // fourth stops.
    if (intervals <= Math.ceil(distance)) return;
    setRun(undefined);
    onCountStop?.();
  });

  useEffect(() => {
    if (!run) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      // Aims at the next full interval since the start, so delays don't add up: after 2300 ms it
      // waits 700.
      const rest = intervalMs - ((Date.now() - run.since) % intervalMs);
      timer = setTimeout(() => {
        wait();
        step(run);
      }, rest);
    };
    wait();
    return () => clearTimeout(timer);
  }, [run, intervalMs]);

  const controls = useMemo(
    () => ({
      startCountdown(from = latest.current.count) {
        setCount(from);
        setRun({from, since: Date.now()});
      },
      stopCountdown: () => setRun(undefined),
      resetCountdown(to = latest.current.countStart) {
        setRun(undefined);
        setCount(to);
      },
    }),
    [setCount],
  );

  return [count, controls] as const;
}
