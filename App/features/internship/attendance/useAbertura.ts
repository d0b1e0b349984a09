import dayjs from 'dayjs';
import {useEffect, useEffectEvent, useState} from 'react';

import {operations} from '@/core/hooks/operations';
import {useLatest} from '@/core/hooks/useLatest';
import {foreground} from '@/core/platform/phone/foreground';
import {position} from '@/core/platform/phone/position';
import type {LancarPresencaProps} from './lancarPresencaProps';
import {coordenadasDe} from './registroDePresenca';
import {chaveDoDia} from './useEnvioDePresenca';

/**
 * If the student was away from the app for at least this long, in milliseconds, coming back counts as opening the
 * attendance view again, because the student may have gone to another place.
 */
const AUSENCIA_MS = 60_000;

/**
 * Keeps when and where the student opened the attendance view. Coming back to the app after a while updates time and
 * place. If midnight has passed meanwhile, both stay unchanged, because a shift belongs to the day on which it began.
 */
export function useAbertura({estagio, coordenadas}: LancarPresencaProps) {
  const [abertura, setAbertura] = useState(() => dayjs());
  const [lugar, setLugar] = useState(coordenadas);
  const [flLocalizando, setFlLocalizando] = useState(false);
  const comecar = useLatest();
  async function localizar() {
    const isUltima = comecar();
    setFlLocalizando(true);
    const achadas = coordenadasDe(await position.current());
    if (!isUltima()) return;
    setLugar(achadas);
    setFlLocalizando(false);
  }

  const onReturn = useEffectEvent((saida: number) => {
    if (operations.isRunning(chaveDoDia(estagio))) return;
    // Ignores short absences. The phone's own dialog that asks for permission to use the position also puts the app
    // in the background for a moment.
    if (Date.now() - saida < AUSENCIA_MS || !abertura.isSame(dayjs(), 'day')) return;
    setAbertura(dayjs());
    void localizar();
  });
  useEffect(() => {
    let saida = Infinity;
    const pararDeOuvir = [
      foreground.onLeave(() => (saida = Date.now())),
      foreground.onReturn(() => {
        onReturn(saida);
        saida = Infinity;
      }),
    ];
    return () => pararDeOuvir.forEach(parar => parar());
  }, []);

  return {abertura, coordenadas: lugar, flLocalizando};
}
