import dayjs from 'dayjs';
import {useEffect, useEffectEvent, useState} from 'react';

import {operations} from '../../../core/hooks/operations';
import {useLatest} from '../../../core/hooks/useLatest';
import {foreground} from '../../../core/platform/phone/foreground';
import {position} from '../../../core/platform/phone/position';
import type {LancarPresencaProps} from './lancarPresencaProps';
import {coordenadasDe} from './registroDePresenca';
import {chaveDoDia} from './useEnvioDePresenca';

/** Whoever comes back to the app after so long has been elsewhere. */
const AUSENCIA_MS = 60_000;

/**
 * When and where the student has opened the view. Coming back to the app counts as opening it again, but not past
 * midnight: a shift ends on the day on which it began.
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
    // The phone's own question for the position covers the app, too, but not for so long.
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
