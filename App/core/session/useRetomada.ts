import {useEffect, useEffectEvent} from 'react';

import type {Rascunho} from './rascunhoDe';

/**
 * Reads a stored draft when the component mounts and hands it to `retomar`, or null if there is none. If `rascunho`
 * changes before the draft is read, the old one is ignored: it belongs to another place, such as another forum topic.
 */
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
