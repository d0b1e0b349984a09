import dayjs from 'dayjs';
import {useEffect, useEffectEvent, useState} from 'react';

import {operations} from '../../../core/hooks/operations';
import {useSend} from '../../../core/hooks/useSend';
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
  const {send: localizar, flEnviando: flLocalizando} = useSend(async () =>
    setLugar(coordenadasDe(await position.current())),
  );

  const onReturn = useEffectEvent((saida: number) => {
    // The phone's own question for the position covers the app, too.
    if (flLocalizando || operations.isRunning(chaveDoDia(estagio))) return;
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
