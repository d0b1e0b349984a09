import dayjs from 'dayjs';
import {useEffect, useEffectEvent, useState} from 'react';

import {operations} from '../../../core/hooks/operations';
import {useLatest} from '../../../core/hooks/useLatest';
import {foreground} from '../../../core/platform/phone/foreground';
import {position} from '../../../core/platform/phone/position';
import type {LancarPresencaProps} from './lancarPresencaProps';
import {coordenadasDe} from './registroDePresenca';
import {chaveDoDia} from './useEnvioDePresenca';

/**
 * After at least this time in the background, coming back to the app counts as opening the view again, because the
 * student may have gone somewhere else.
 */
const AUSENCIA_MS = 60_000;

/**
 * Keeps when and where the student opened the view. Coming back to the app counts as opening it again and updates
 * both. After midnight it doesn't, because a shift ends on the day on which it began.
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
