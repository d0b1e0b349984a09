/*
 * Answers the app's two requests for mock exam appointments, one for active and one for closed
 * rows. Both go through simuladosDe, which keeps the attempts on the mock paper and turns them
 * into rows whose label and flags follow from the attempt's status at the current world time. The
 * rows are then split by that label, so an attempt moves from one list to the other as the clock
 * advances, without anything being stored. Rows that have no attempt come from their own state and
 * join the active list only.
 */
import type {AgendamentoSimuladoEnade} from '../../../App/api/main/agendamentoTypes.ts';
import type {Answers, Call} from '../../call.ts';
import {state} from '../../state.ts';
import {type StatusAvaliacao, statusDe, type Tentativa, tentativas} from './attempts.ts';
import {provaDe, simulado} from './examPapers.ts';

const DAY = 86_400_000;

/**
 * isEncerrado recognises closed rows by these texts, so the labels of FINALIZADO and NAO_LIBERADO
 * must differ from the other three.
 */
export const DS_STATUS: Record<StatusAvaliacao, string> = {
  NAO_DISPONIVEL: 'Agendamento realizado',
  LIBERADO: 'Avaliação Disponível',
  EM_ANDAMENTO: 'Avaliação em Andamento',
  FINALIZADO: 'Avaliação Realizada',
  NAO_LIBERADO: 'Ausente',
};

/**
 * The request period ends at the moment the exam period begins. With a start 20 days from now,
 * requests run from day 10 to day 20.
 */
const linha = (inicio: number, fim: number) => ({
  nmDisciplina: simulado.nmDisciplina,
  dsTipoOportunidade: simulado.dsTipoOportunidade,
  dsSitDetalhe: 'CURSANDO',
  nrSemestre: 1,
  nrAno: 2026,
  dhInicioSolicitacao: inicio - 10 * DAY,
  dhFimSolicitacao: inicio,
  dhInicioRealizacao: inicio,
  dhFimRealizacao: fim,
});

export const simuladosSemTentativa = state<AgendamentoSimuladoEnade[]>('simuladosSemTentativa', ({world}) => [
  {
    ...linha(world.now() + 20 * DAY, world.now() + 30 * DAY),
    id: 1,
    idQuestionarioAluno: null,
    dsStatus: 'Agendamento pendente',
    flTransicao: true,
  },
]);

/**
 * nmDisciplina comes after the spread because it must replace the mock paper's name set by linha.
 * At most one of the four flags is true, and NAO_DISPONIVEL leaves them all false.
 */
function linhaDe(tentativa: Tentativa, now: number): AgendamentoSimuladoEnade {
  const status = statusDe(tentativa, now);
  return {
    ...linha(tentativa.abreEm, tentativa.fechaEm),
    id: tentativa.idQuestionarioAluno,
    idQuestionarioAluno: tentativa.idQuestionarioAluno,
    nmDisciplina: provaDe(tentativa.idQuestionario).nmDisciplina,
    dsStatus: DS_STATUS[status],
    flPodeIniciar: status === 'LIBERADO',
    flPodeResponder: status === 'EM_ANDAMENTO',
    flTempoExcedido: status === 'NAO_LIBERADO',
    flCopiaProva: status === 'FINALIZADO',
  };
}

const isEncerrado = ({dsStatus}: AgendamentoSimuladoEnade) =>
  dsStatus === DS_STATUS.FINALIZADO || dsStatus === DS_STATUS.NAO_LIBERADO;

const simuladosDe = ({of, world}: Call) =>
  of(tentativas)
    .filter(({idQuestionario}) => idQuestionario === simulado.idQuestionario)
    .map(tentativa => linhaDe(tentativa, world.now()));

export default {
  getAgendamentosAvaliacaoEnadeAtivas: call => [
    ...simuladosDe(call).filter(row => !isEncerrado(row)),
    ...call.of(simuladosSemTentativa),
  ],
  getAgendamentosAvaliacaoEncerradasEnade: call => simuladosDe(call).filter(isEncerrado),
} satisfies Answers<'MainApi'>;
