import {useEffect, useEffectEvent} from 'react';

const SEGUNDO = 1000;

/**
 * Runs `agir` when the phone's clock has jumped, because somebody has set it or the phone has slept. While the phone
 * sleeps, the clock goes on but `performance.now()` stops.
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
