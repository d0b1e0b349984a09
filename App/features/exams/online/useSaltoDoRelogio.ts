import {useEffect, useEffectEvent} from 'react';

const SEGUNDO = 1000;

/** `performance.now()` ignores a new setting of the phone's clock, and stops while the phone sleeps. */
export function useSaltoDoRelogio(agir: () => void): void {
  const latest = useEffectEvent(agir);
  useEffect(() => {
    const lerDiferenca = () => Date.now() - performance.now();
    let antes = lerDiferenca();
    const timer = setInterval(() => {
      const agora = lerDiferenca();
      if (Math.abs(agora - antes) < 2 * SEGUNDO) return;
      antes = agora;
      latest();
    }, SEGUNDO);
    return () => clearInterval(timer);
  }, []);
}
