import type {ApiResponse} from '../../../core/http/types';
import {falhaDaResposta, foiAgendado, foiCancelado} from './respostaDoAgendamento';

const PADRAO = 'Não foi possível';
const ok = (data?: unknown): ApiResponse => ({ok: true, status: 200, data, problem: null});
const falhou = (data?: unknown, originalError?: Error): ApiResponse => ({
  ok: false,
  status: 400,
  data,
  problem: 'CLIENT_ERROR',
  originalError,
});

test.each<[string, ApiResponse, [mensagem: string, retorno: string] | undefined]>([
  ['accepted', ok(), undefined],
  ['accepted with a record', ok({idQuestionarioAluno: 1}), undefined],
  ['refused with status 200', ok({erro: true, mensagem: 'Sem vagas'}), ['Sem vagas', 'Sem vagas']],
  ['refused with another status', falhou({erro: true, mensagem: 'Sem vagas'}), ['Sem vagas', 'Sem vagas']],
  ['refused without a reason', ok({erro: true}), [PADRAO, PADRAO]],
  ['failed', falhou('<html>'), [PADRAO, 'Erro']],
  ['lost', falhou(undefined, new Error('Network Error')), [PADRAO, 'Network Error']],
])('a request that was %s', (_, resposta, esperado) => {
  const falha = falhaDaResposta(resposta, PADRAO, 'Erro');
  expect(falha && [falha.dsMensagem, falha.dsRetorno]).toEqual(esperado);
});

test('after a lost answer the exam itself tells what became of the request', () => {
  const polo = {idPolo: 31, nmPolo: 'CENTRO', idQuestionario: 920};
  const horario = {idHorario: 5, dtAvaliacao: '2026-05-12', hrInicial: '19:00'};
  const livre = {id: 1, idQuestionario: 920};
  const reservado = {...livre, ...horario, flAgendado: true, idPolo: '31', idQuestionarioAluno: 7};
  expect(foiAgendado(livre, reservado, polo, horario)).toBe(true);
  expect(foiAgendado(livre, livre, polo, horario)).toBe(false);
  expect(foiAgendado(livre, undefined, polo, horario)).toBe(false);
  expect(foiAgendado(livre, {...reservado, hrInicial: '08:00'}, polo, horario)).toBe(false);
  // Booked there before: the refused request changed nothing.
  expect(foiAgendado(reservado, reservado, polo, horario)).toBe(false);

  expect(foiCancelado(livre, 7)).toBe(true);
  expect(foiCancelado({...reservado, idQuestionarioAluno: 8}, 7)).toBe(true);
  expect(foiCancelado(reservado, 7)).toBe(false);
  expect(foiCancelado(undefined, 7)).toBe(false);
});
