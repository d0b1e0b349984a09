import dayjs from 'dayjs';

import type {AgendamentoAvaliacaoDigital, AgendamentoCancelado} from '@/api/main/agendamentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {wallClock} from '@/core/dates/saoPaulo';
import {isSameId} from '@/core/texts/isSameId';

/** The cancelled bookings of this exam, in the order of their list. */
export const cancelamentosDe = (
  {nrAno, nrSemestre, cdDisciplina, idQuestionario}: AgendamentoAvaliacaoDigital,
  historicos: readonly AgendamentoCancelado[],
): AgendamentoCancelado[] =>
  historicos.filter(
    outro =>
      isSameId(outro.nrAno, nrAno) &&
      isSameId(outro.nrSemestre, nrSemestre) &&
      isSameId(outro.cdDisciplina, cdDisciplina) &&
      isSameId(outro.idQuestionario, idQuestionario),
  );

/** Decides from the server's record of an exam what its row shows, and which buttons the row has. */
export function linhaDoAgendamento(agendamento: AgendamentoAvaliacaoDigital, flAtivos: boolean) {
  const {flAgendado, flLiberado, flTempoExcedido, flTransicao, dsStatus} = agendamento;
  const {flPodeAgendar, flPodeCancelarAgendamento, flPodeIniciar, flPodeResponder} = agendamento;
  return {
    flAgendado: Boolean(flAgendado),
    flAguardarInicio: Boolean(flAgendado && flLiberado && !flTempoExcedido && !flPodeResponder),
    flRealizar: Boolean(flPodeResponder || flPodeIniciar),
    flExpirado: Boolean(flTempoExcedido),
    flAvisoDoPrazo:
      Boolean(flAgendado) &&
      !(flPodeAgendar || flPodeCancelarAgendamento || flPodeIniciar) &&
      dsStatus !== 'Avaliação Realizada',
    flTransicao: Boolean(flTransicao),
    flCancelar: flAtivos && Boolean(flPodeCancelarAgendamento),
    /** The label of the button that leads to the available days. Without a label there is no button. */
    dsAgendar:
      flAtivos && (flPodeAgendar || flPodeCancelarAgendamento)
        ? flPodeAgendar
          ? 'Agendar'
          : 'Editar'
        : undefined,
  };
}

/** Whether the exam is booked for today and the student is still waiting for it to open. */
export const isPorComecar = ({dtAvaliacao, dsStatus, ...exame}: AgendamentoAvaliacaoDigital): boolean =>
  Boolean(exame.flAgendado) &&
  // The exam's date is that of the study centre, which is normally also the phone's date. An exam taken online from
  // abroad has the date of São Paulo. So the date is compared with today's date in both places.
  [dayjs(), wallClock(Date.now())].some(
    hoje => hoje.format('DD/MM/YYYY') === dateUtil().ddmmyy(dtAvaliacao),
  ) &&
  !(exame.flPodeIniciar || exame.flPodeResponder || exame.flTempoExcedido) &&
  dsStatus !== 'Avaliação Realizada' &&
  dsStatus !== 'Ausente';

type AcaoDaLinha = 'realizar' | 'agendar' | 'historico';

/** Tells what a tap on a row of the exam list does: start the exam, book it, or show its cancelled bookings. */
export function aoTocar(
  {flPodeResponder, flPodeIniciar, flPodeAgendar}: AgendamentoAvaliacaoDigital,
  cancelamentos: readonly AgendamentoCancelado[],
): AcaoDaLinha | undefined {
  if (flPodeResponder || flPodeIniciar) return 'realizar';
  if (flPodeAgendar) return 'agendar';
  return cancelamentos.length ? 'historico' : undefined;
}

/** Tells screen readers what a tap on the row does. Undefined if a button of the row does the same. */
export function nomeDoToque(acao: AcaoDaLinha | undefined, flAtivos: boolean): string | undefined {
  if (acao === 'historico') return 'Histórico de cancelamentos';
  return acao === 'agendar' && !flAtivos ? 'Agendar' : undefined;
}
