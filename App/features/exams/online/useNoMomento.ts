import {useEffect, useEffectEvent} from 'react';

/** Timers of a longer wait end at once. */
const MAIOR_ESPERA = 2 ** 31 - 1;

/** Acts once that moment has come; another one takes its place, and none cancels it. */
export function useNoMomento(momento: number | undefined, agir: () => void): void {
  const latest = useEffectEvent(agir);
  useEffect(() => {
    const espera = Math.max((momento ?? Infinity) - Date.now(), 0);
    if (espera > MAIOR_ESPERA) return undefined;
    const timer = setTimeout(() => latest(), espera);
    return () => clearTimeout(timer);
  }, [momento]);
}
