import {useRef} from 'react';

import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {atMost} from '../../../core/dates/atMost';
import {usePolling} from '../../../core/hooks/usePolling';
import type {Releitura} from '../../../core/hooks/useReloadAfterSave';
import {linhaDoAgendamento} from './linhaDoAgendamento';

const INTERVALO = 30_000;
/** A reading that nobody answers must not hold up the next one until the hour has passed. */
const ESPERA = 50_000;

interface Lista extends Pick<Releitura, 'refresh'> {
  agendamentosAtivos: readonly AgendamentoAvaliacaoDigital[];
  flFetching: boolean;
}

/**
 * Lets in whoever waits on the list for the hour of an exam. Each phone asks in its own rhythm: at the hour itself
 * thousands would ask at once.
 */
export function useEsperaDoInicio({agendamentosAtivos, flFetching, refresh}: Lista): void {
  const flLendo = useRef(false);
  const flAguardar = agendamentosAtivos.some(exame => linhaDoAgendamento(exame, true).flAguardarInicio);

  usePolling(
    async () => {
      // The latest reading wins: from a slow server none would ever count.
      if (flLendo.current) return;
      flLendo.current = true;
      await atMost(ESPERA, Promise.resolve(refresh()));
      flLendo.current = false;
    },
    INTERVALO,
    flFetching || !flAguardar,
  );
}
