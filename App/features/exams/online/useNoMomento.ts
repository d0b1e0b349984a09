import {useEffect, useEffectEvent} from 'react';

/** With a longer time `setTimeout` would fire at once. */
const MAIOR_ESPERA = 2 ** 31 - 1;

/** `momento` is in milliseconds, as from `Date.now()`. */
export function useNoMomento(momento: number | undefined, agir: () => void): void {
  const latest = useEffectEvent(agir);
  useEffect(() => {
    const espera = Math.max((momento ?? Infinity) - Date.now(), 0);
    if (espera > MAIOR_ESPERA) return undefined;
    const timer = setTimeout(() => latest(), espera);
    return () => clearTimeout(timer);
  }, [momento]);
}
