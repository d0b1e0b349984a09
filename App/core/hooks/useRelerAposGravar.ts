import {useEffect} from 'react';

import {useAoVoltarAoTopo} from './useAoVoltarAoTopo';

const readers = new Set<() => void>();

/** Tells that the server has accepted what the student saved. */
export const gravou = (): void => readers.forEach(reler => reler());

/**
 * Reads the screen's data again after a save of the screens above it (`gravou`), once the student is back here. That
 * may be before the server has accepted it.
 */
export function useRelerAposGravar(ler: () => void): void {
  const reler = useAoVoltarAoTopo(ler);
  useEffect(() => {
    const reader = () => reler();
    readers.add(reader);
    return () => void readers.delete(reader);
  }, [reler]);
}
