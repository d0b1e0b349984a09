import {useRef} from 'react';

import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {atMost} from '../../../core/hooks/atMost';
import {usePolling} from '../../../core/hooks/usePolling';
import {isPorComecar} from './linhaDoAgendamento';
import type {CargasDoAgendamento} from './useCargasDoAgendamento';

const INTERVALO = 30_000;
/**
 * The time, in milliseconds, after which an unanswered request no longer holds up the next one. Otherwise the student
 * could miss the start of the exam.
 */
const ESPERA = 50_000;

interface Lista extends Pick<CargasDoAgendamento, 'refreshAtivos'> {
  agendamentosAtivos: readonly AgendamentoAvaliacaoDigital[];
  flFetchingAtivos: boolean;
}

/**
 * Loads the active exams every 30 seconds while the student waits on the list for an exam to open, so that its start
 * button appears by itself. If every phone asked at the exact hour instead, thousands of requests would reach the
 * server at once.
 */
export function useEsperaDoInicio({agendamentosAtivos, flFetchingAtivos, refreshAtivos}: Lista): void {
  const flLendo = useRef(false);

  usePolling(
    async () => {
      // Checked before each request, because the list may have been open since yesterday and today's exams have
      // changed.
      if (!agendamentosAtivos.some(isPorComecar)) return;
      // Starts no second request while one is running. Only the latest request counts, so with a slow server no
      // answer would ever be used.
      if (flLendo.current) return;
      flLendo.current = true;
      await atMost(ESPERA, refreshAtivos());
      flLendo.current = false;
    },
    INTERVALO,
    flFetchingAtivos,
  );
}
