import {useEffect, useEffectEvent} from 'react';

const SEGUNDO = 1000;

/**
 * Acts when the phone's clock has moved against the time that has passed: somebody has set it, or the phone has slept,
 * when only the clock goes on.
 */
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
