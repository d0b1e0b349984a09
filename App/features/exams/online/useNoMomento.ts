import {useEffect, useEffectEvent} from 'react';

/** The longest time that `setTimeout` can wait. With a longer one it would fire at once. */
const MAIOR_ESPERA = 2 ** 31 - 1;

/**
 * Runs `agir` when `momento` has come, a time as in `Date.now()`. A new `momento` replaces the old one, and undefined
 * cancels it.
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
