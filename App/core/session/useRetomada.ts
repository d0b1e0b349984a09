import {useEffect, useEffectEvent} from 'react';

import type {Rascunho} from './rascunhoDe';

/** Hands over what the phone keeps of this place, nothing included, unless the place is another one by then. */
export function useRetomada<T extends object>(
  rascunho: Rascunho<T> | undefined,
  retomar: (digitado: T | null) => void,
): void {
  const latest = useEffectEvent(retomar);
  useEffect(() => {
    let flAtual = true;
    void rascunho?.ler().then(digitado => flAtual && latest(digitado));
    return () => {
      flAtual = false;
    };
  }, [rascunho]);
}
