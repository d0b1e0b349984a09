import {useEffect, useState} from 'react';

const TOQUE_DUPLO_MS = 400;

/**
 * Stays true for a moment after the player has gone: the second of two taps on its back arrow would take the screen
 * beneath along.
 */
export function useAindaCoberta(flCoberta: boolean): boolean {
  const [flCobertaAntes, setFlCobertaAntes] = useState(flCoberta);
  useEffect(() => {
    const timer = setTimeout(() => setFlCobertaAntes(flCoberta), flCoberta ? 0 : TOQUE_DUPLO_MS);
    return () => clearTimeout(timer);
  }, [flCoberta]);
  return flCoberta || flCobertaAntes;
}
