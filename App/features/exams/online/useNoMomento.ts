import {useEffect, useEffectEvent} from 'react';

/** The longest time that `setTimeout` can wait. With a longer one it would fire at once. */
const MAIOR_ESPERA = 2 ** 31 - 1;

/**
 * Runs `agir` at the time `momento`, given in milliseconds as by `Date.now()`. If `momento` changes, only the new
 * time counts. Undefined cancels the timer.
 */
export function useNoMomento(momento: number | undefined, agir: () => void): void {
  const latest = useEffectEvent(agir);
  useEffect(() => {
    const espera = Math.max((momento ?? Infinity) - Date.now(), 0);
    if (espera > MAIOR_ESPERA) return undefined;
    const timer = setTimeout(() => latest(), espera);
    return () => clearTimeout(timer);
  }, [momento]);
}
