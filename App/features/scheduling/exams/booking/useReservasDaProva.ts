import type {AgendamentoAvaliacaoDigital, AgendamentoCancelado} from '@/api/main/agendamentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {atMost} from '@/core/basics/atMost';
import {dataOf} from '@/core/http/dataOf';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {cancelamentosDe} from '../linhaDoAgendamento';

const ESPERA = 15_000;

/** Cancelled bookings count, too, because each of them has used up a fee. */
export function useReservasDaProva(agendamento: AgendamentoAvaliacaoDigital) {
  const api = mainApi();
  const {agendamentosHistoricos, flFetchingHistorico, flFalhouHistorico} =
    useAgendamentoAvaliacaoDigitalContext();
  const flSemHistorico = flFetchingHistorico || flFalhouHistorico;
  const contar = (cancelados: readonly AgendamentoCancelado[]) =>
    cancelamentosDe(agendamento, cancelados).length + (agendamento.flAgendado ? 1 : 0);

  return {
    /** Undefined if the exam isn't booked now and the cancelled bookings are unknown. */
    flJaAgendada: contar(agendamentosHistoricos) > 0 || (flSemHistorico ? undefined : false),
    async contarReservas(): Promise<number> {
      // Too low a number would make a cancelled booking look like a new one later, and the student pay twice.
      const lidos = flSemHistorico ? await atMost(ESPERA, api.getHistoricoAgendamento()) : undefined;
      return contar((lidos && dataOf(lidos)) ?? agendamentosHistoricos);
    },
  };
}
