import {useRef} from 'react';

import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {atMost} from '@/core/basics/atMost';
import {usePolling} from '@/core/hooks/usePolling';
import {isPorComecar} from './linhaDoAgendamento';
import type {CargasDoAgendamento} from './useCargasDoAgendamento';

const INTERVALO = 30_000;
/** One unanswered request would otherwise stop all later ones, and the student could miss the exam. */
const ESPERA = 50_000;

interface Lista extends Pick<CargasDoAgendamento, 'refreshAtivos'> {
  agendamentosAtivos: readonly AgendamentoAvaliacaoDigital[];
  flFetchingAtivos: boolean;
}

/** Asks every 30 seconds, because otherwise thousands of phones would ask at the exact hour of the exam. */
export function useEsperaDoInicio({agendamentosAtivos, flFetchingAtivos, refreshAtivos}: Lista): void {
  const flLendo = useRef(false);

  usePolling(
    async () => {
      // Checked each time, because the day may have changed while the list was open.
      if (!agendamentosAtivos.some(isPorComecar)) return;
      // With a slow server, each new request would make the app ignore the answer to the one before.
      if (flLendo.current) return;
      flLendo.current = true;
      await atMost(ESPERA, refreshAtivos());
      flLendo.current = false;
    },
    INTERVALO,
    flFetchingAtivos,
  );
}
