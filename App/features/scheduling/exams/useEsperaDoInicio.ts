import {useRef} from 'react';

import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {atMost} from '@/core/basics/atMost';
import {usePolling} from '@/core/hooks/usePolling';
import {isPorComecar} from './linhaDoAgendamento';
import type {CargasDoAgendamento} from './useCargasDoAgendamento';

const INTERVALO = 30_000;
/**
 * How long the app waits for the answer to one request, in milliseconds, before it may send the next. Without this
 * limit a single unanswered request would stop all later ones, and the student could miss the start of the exam.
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
      // Sends a request only if an exam is about to open today. This is checked each time, because the day may have
      // changed while the list was open.
      if (!agendamentosAtivos.some(isPorComecar)) return;
      // Sends no request while another one is running. A new request makes the app ignore the answer to the one
      // before, so with a slow server the list would never be updated.
      if (flLendo.current) return;
      flLendo.current = true;
      await atMost(ESPERA, refreshAtivos());
      flLendo.current = false;
    },
    INTERVALO,
    flFetchingAtivos,
  );
}
