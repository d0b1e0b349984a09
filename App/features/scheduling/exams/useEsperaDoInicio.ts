import {useRef} from 'react';

import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {atMost} from '../../../core/hooks/atMost';
import {usePolling} from '../../../core/hooks/usePolling';
import {isPorComecar} from './linhaDoAgendamento';
import type {CargasDoAgendamento} from './useCargasDoAgendamento';

const INTERVALO = 30_000;
/** A reading that nobody answers must not hold up the next one until the hour has passed. */
const ESPERA = 50_000;

interface Lista extends Pick<CargasDoAgendamento, 'refreshAtivos'> {
  agendamentosAtivos: readonly AgendamentoAvaliacaoDigital[];
  flFetchingAtivos: boolean;
}

/**
 * Lets in whoever waits on the list for the hour of an exam. Each phone asks in its own rhythm: at the hour itself
 * thousands would ask at once.
 */
export function useEsperaDoInicio({agendamentosAtivos, flFetchingAtivos, refreshAtivos}: Lista): void {
  const flLendo = useRef(false);

  usePolling(
    async () => {
      // The list may have been drawn yesterday: only now is it known which exams are today's.
      if (!agendamentosAtivos.some(isPorComecar)) return;
      // The latest reading wins: from a slow server none would ever count.
      if (flLendo.current) return;
      flLendo.current = true;
      await atMost(ESPERA, refreshAtivos());
      flLendo.current = false;
    },
    INTERVALO,
    flFetchingAtivos,
  );
}
