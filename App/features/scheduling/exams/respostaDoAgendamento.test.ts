/*
 * Checks which text the student and the log get for a booking that didn't succeed, and when an
 * exam counts as booked at a slot. The answers range from a refusal with status 200 to no answer
 * at all.
 */
import type {ApiResponse} from '@/core/http/types';
import {falhaDaResposta, isReservado} from './respostaDoAgendamento';

const PADRAO = 'Não foi possível';
const falhou = (data?: unknown, originalError?: Error): ApiResponse => ({
  ok: false,
  status: 400,
  data,
  problem: 'CLIENT_ERROR',
  originalError,
});

// The pair is the student's message and the log's text. A refusal gives the same text for both;
// otherwise the student sees the default and the log gets the error's message or 'Erro'.
test.each<[string, ApiResponse | undefined, [mensagem: string, retorno: string]]>([
  [
    'refused with status 200',
    {ok: true, status: 200, data: {erro: true, mensagem: 'Sem vagas'}, problem: null},
    ['Sem vagas', 'Sem vagas'],
  ],
  ['refused with another status', falhou({erro: true, mensagem: 'Sem vagas'}), ['Sem vagas', 'Sem vagas']],
  ['refused without a reason', falhou({erro: true}), [PADRAO, PADRAO]],
  ['failed', falhou('<html>'), [PADRAO, 'Erro']],
  ['lost', falhou(undefined, new Error('Network Error')), [PADRAO, 'Network Error']],
  ['found to have never arrived', undefined, [PADRAO, 'Erro']],
])('a request that was %s', (_, resposta, esperado) => {
  const {dsMensagem, dsRetorno} = falhaDaResposta(resposta, PADRAO, 'Erro');
  expect([dsMensagem, dsRetorno]).toEqual(esperado);
});

// Seconds don't count, but minutes do, and a missing time matches nothing here.
test.each([
  ['19:00', true],
  ['19:00:00', true],
  ['19:30:00', false],
  ['09:00', false],
  [null, false],
])('an exam booked at %s is the one at 19:00: %s', (hrInicial, esperado) => {
  const reserva = {idPolo: 31, dtAvaliacao: '2026-05-12', hrInicial};
  // The place's id is text here and a number in the booking, which must not prevent a match.
  const polo = {idPolo: '31', nmPolo: 'CENTRO', idQuestionario: 920};
  const horario = {idHorario: 502, dtAvaliacao: '2026-05-12', hrInicial: '19:00'};
  expect(isReservado({id: 1, idQuestionario: 920, flAgendado: true, ...reserva}, polo, horario)).toBe(
    esperado,
  );
});
