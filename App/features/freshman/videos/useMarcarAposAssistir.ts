import {useEffect, useEffectEvent, useState} from 'react';

const SEGUNDOS = 15;

/** A video that was marked when it opened isn't marked again, so the student can remove the mark. */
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
