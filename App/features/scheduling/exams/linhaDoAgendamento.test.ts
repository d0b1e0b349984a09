/*
 * Checks by tables of flags what a row of the exam list shows, which exams are still to begin
 * today, what a tap does and which cancellations belong to an exam. The cases lay a few flags over
 * one base exam, so the flags named in a case are what decides its result. Tests that depend on
 * today's date set a fake clock and put the real one back at the end.
 */
import type {AgendamentoAvaliacaoDigital, AgendamentoCancelado} from '@/api/main/agendamentoTypes';
import {aoTocar, cancelamentosDe, isPorComecar, linhaDoAgendamento} from './linhaDoAgendamento';

const exame = {id: 1, idQuestionario: 920, cdDisciplina: 'ALG', nrAno: 2026, nrSemestre: 1};
const cancelado: AgendamentoCancelado = {...exame};

type Flags = Partial<AgendamentoAvaliacaoDigital>;

// The last column lists the names of the flags that are true, plus the text of the booking button.
// The right to cancel alone gives 'Editar', but together with the right to book it gives
// 'Agendar'.
test.each<[string, Flags, string[]]>([
  ['nothing is allowed', {}, []],
  ['it can be booked', {flPodeAgendar: true}, ['Agendar']],
  [
    'it is booked and can be changed',
    {flAgendado: true, flPodeCancelarAgendamento: true},
    ['flAgendado', 'flCancelar', 'Editar'],
  ],
  [
    'it is booked and can be booked again',
    {flAgendado: true, flPodeCancelarAgendamento: true, flPodeAgendar: true},
    ['flAgendado', 'flCancelar', 'Agendar'],
  ],
  ['it is booked for good', {flAgendado: true}, ['flAgendado', 'flAvisoDoPrazo']],
  [
    'it waits for its start',
    {flAgendado: true, flLiberado: true},
    ['flAgendado', 'flAguardarInicio', 'flAvisoDoPrazo'],
  ],
  ['it can be started', {flAgendado: true, flPodeIniciar: true}, ['flAgendado', 'flRealizar']],
  [
    'it is under way',
    {flAgendado: true, flLiberado: true, flPodeResponder: true},
    ['flAgendado', 'flRealizar', 'flAvisoDoPrazo'],
  ],
  [
    'its start was missed',
    {flAgendado: true, flLiberado: true, flTempoExcedido: true},
    ['flAgendado', 'flExpirado', 'flAvisoDoPrazo'],
  ],
  ['it is taken online', {flPodeAgendar: true, flTransicao: true}, ['flTransicao', 'Agendar']],
  ['it is done', {flAgendado: true, dsStatus: 'Avaliação Realizada'}, ['flAgendado']],
])('an exam of which %s', (_, flags, esperado) => {
  const {dsAgendar, ...linha} = linhaDoAgendamento({...exame, ...flags}, true);
  // Keeps just the names of the true flags, so a part that shows unexpectedly fails the case as
  // surely as one that is missing.
  const mostrado = Object.entries(linha).flatMap(([nome, flMostrar]) => (flMostrar ? [nome] : []));
  expect([...mostrado, dsAgendar].filter(Boolean).sort()).toEqual(esperado.sort());

  // The same flags in the list of closed exams must offer neither cancelling nor booking.
  const encerrada = linhaDoAgendamento({...exame, ...flags}, false);
  expect([encerrada.flCancelar, encerrada.dsAgendar]).toEqual([false, undefined]);
});

test.each<[string, Flags, boolean]>([
  ['not released yet', {}, true],
  ['released', {flLiberado: true}, true],
  ['of tomorrow', {dtAvaliacao: '2026-05-06'}, false],
  ['cancelled', {flAgendado: false}, false],
  ['that can be started', {flPodeIniciar: true}, false],
  ['under way', {flPodeResponder: true}, false],
  ['whose start was missed', {flTempoExcedido: true}, false],
  ['that was missed', {dsStatus: 'Ausente'}, false],
  ['that is done', {dsStatus: 'Avaliação Realizada'}, false],
])('whether an exam %s is still to begin today', (_, flags, esperado) => {
  // Months count from 0, so this is 5 May 2026 at 08:30, the day for which the exam below is
  // booked. The cases that expect false each break one condition.
  jest.useFakeTimers({now: new Date(2026, 4, 5, 8, 30)});
  expect(isPorComecar({...exame, flAgendado: true, dtAvaliacao: '2026-05-05', ...flags})).toBe(esperado);
  jest.useRealTimers();
});

test('an exam that is taken online from abroad begins on the day of São Paulo', () => {
  // In UTC, the time zone of the tests, the next day has already begun.
  jest.useFakeTimers({now: new Date('2026-05-05T22:00:00-03:00')});
  // 22:00 in São Paulo is 01:00 on 6 May in UTC. The phone's date therefore doesn't match, and the
  // result rests on São Paulo's date alone.
  expect(isPorComecar({...exame, flAgendado: true, dtAvaliacao: '2026-05-05'})).toBe(true);
  jest.useRealTimers();
});

// The rows follow the precedence: taking the exam beats booking, and booking beats the history.
// The right to cancel plays no part in a tap, so it leads to the history, and with no
// cancellations there is nothing to do.
test.each<[Flags, AgendamentoCancelado[], string | undefined]>([
  [{flPodeResponder: true, flPodeAgendar: true}, [cancelado], 'realizar'],
  [{flPodeIniciar: true}, [cancelado], 'realizar'],
  [{flPodeAgendar: true}, [cancelado], 'agendar'],
  [{flPodeCancelarAgendamento: true}, [cancelado], 'historico'],
  [{flTempoExcedido: true}, [], undefined],
])('a tap on a row with %j', (flags, cancelamentos, acao) => {
  expect(aoTocar({...exame, ...flags}, cancelamentos)).toBe(acao);
});

test('a cancelled booking belongs to the exam of its subject, year and semester', () => {
  // Each entry differs from the exam in one of the four compared fields, so leaving out a
  // comparison would let one of them through.
  const outros = [{nrAno: 2025}, {nrSemestre: 2}, {cdDisciplina: 'BD'}, {idQuestionario: 921}];
  // The id is text here and a number in the exam; the two must still match.
  const doExame = {...cancelado, idQuestionario: '920', nmPolo: 'CENTRO'};
  const historicos = [...outros.map(outro => ({...cancelado, ...outro})), doExame];
  expect(cancelamentosDe(exame, historicos)).toEqual([doExame]);
});
