/*
 * Derives from an exam's flags what its row shows and what a tap on it does, keeping no state.
 * `aoTocar` picks the action, and `nomeDoToque` names it where no button does. `isPorComecar` also
 * looks at the clock, so its answer can change without any change to the exam. `cancelamentosDe`
 * finds the cancelled bookings of an exam, which `useReservasDaProva` counts to tell whether a
 * paid service has been used.
 */
import dayjs from 'dayjs';

import type {AgendamentoAvaliacaoDigital, AgendamentoCancelado} from '@/api/main/agendamentoTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {wallClock} from '@/core/dates/saoPaulo';
import {isSameId} from '@/core/texts/isSameId';

/**
 * All four fields must match, since the same subject can recur in another semester or have another
 * questionnaire.
 */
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

/**
 * `flAtivos` holds back only the cancel and booking buttons; an exam can be started or answered
 * from either list. The notice on the deadline is for a booked exam that can't be booked, changed
 * or started and isn't done, so it stays while the exam is under way.
 */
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
    dsAgendar:
      flAtivos && (flPodeAgendar || flPodeCancelarAgendamento)
        ? flPodeAgendar
          ? 'Agendar'
          : 'Editar'
        : undefined,
  };
}

/**
 * Days are compared as text, so the time of day plays no part, and a match with either date is
 * enough.
 */
export const isPorComecar = ({dtAvaliacao, dsStatus, ...exame}: AgendamentoAvaliacaoDigital): boolean =>
  Boolean(exame.flAgendado) &&
  // The study centre's date is normally also the phone's. An exam taken online from abroad has São Paulo's.
  [dayjs(), wallClock(Date.now())].some(
    hoje => hoje.format('DD/MM/YYYY') === dateUtil().ddmmyy(dtAvaliacao),
  ) &&
  !(exame.flPodeIniciar || exame.flPodeResponder || exame.flTempoExcedido) &&
  dsStatus !== 'Avaliação Realizada' &&
  dsStatus !== 'Ausente';

type AcaoDaLinha = 'realizar' | 'agendar' | 'historico';

export function aoTocar(
  {flPodeResponder, flPodeIniciar, flPodeAgendar}: AgendamentoAvaliacaoDigital,
  cancelamentos: readonly AgendamentoCancelado[],
): AcaoDaLinha | undefined {
  // Must come before the check for booking, because both rights can be set at once.
  if (flPodeResponder || flPodeIniciar) return 'realizar';
  if (flPodeAgendar) return 'agendar';
  return cancelamentos.length ? 'historico' : undefined;
}

/** Undefined if a button of the row does the same. */
export function nomeDoToque(acao: AcaoDaLinha | undefined, flAtivos: boolean): string | undefined {
  if (acao === 'historico') return 'Histórico de cancelamentos';
  // 'realizar' needs no name, as its button shows in both lists. The booking button is missing
  // from the closed list, so only there does the tap get its name.
  return acao === 'agendar' && !flAtivos ? 'Agendar' : undefined;
}
