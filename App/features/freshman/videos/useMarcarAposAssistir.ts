import {useEffect, useEffectEvent, useState} from 'react';

const SEGUNDOS = 15;

/** A video that has been open for a while counts as seen; one that was seen already stays as the student leaves it. */
export function useMarcarAposAssistir(flVisto: boolean, marcar: () => void): void {
  const [flJaVisto] = useState(flVisto);
  const aoFim = useEffectEvent(() => {
    if (!flVisto) marcar();
  });
  useEffect(() => {
    if (flJaVisto) return undefined;
    let segundos = 0;
    const relogio = setInterval(() => {
      if (++segundos < SEGUNDOS) return;
      clearInterval(relogio);
      aoFim();
    }, 1000);
    return () => clearInterval(relogio);
  }, [flJaVisto]);
}
