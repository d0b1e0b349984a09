import dayjs from 'dayjs';
import {useEffect, useEffectEvent, useState} from 'react';

import {operations} from '@/core/hooks/operations';
import {useLatest} from '@/core/hooks/useLatest';
import {foreground} from '@/core/platform/phone/foreground';
import {position} from '@/core/platform/phone/position';
import type {LancarPresencaProps} from './lancarPresencaProps';
import {coordenadasDe} from './registroDePresenca';
import {chaveDoDia} from './useEnvioDePresenca';

/** After a longer absence from the app, the student may be in another place. */
const AUSENCIA_MS = 60_000;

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
    // The phone's dialog for the permission to locate it also puts the app in the background for a moment.
    // After midnight nothing changes, because a shift belongs to the day on which it began.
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
