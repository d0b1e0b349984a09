/*
 * Checks when an applicant is asked before paying again, and when the note of an earlier payment
 * is dropped without a question. The university's record and the dialog are replaced, and the
 * dialog answers "Não" at once, so a question ends in `false` and no question in `true`. Fake
 * timers supply both the waiting and the time since the app ended.
 */
import {candidatoCentralApi} from '@/api/candidato/CandidatoCentralApi';
import type {ApiResponse} from '@/core/http/types';
import {dialog} from '@/core/platform/dialog';
import {session} from '@/core/session/session';
import {primeiraMensalidade} from './primeiraMensalidade';

const UM_MINUTO = 60_000;
const resposta = (numRows: number) => ({ok: true, status: 200, problem: null, data: {numRows}}) as const;
const semPagamento = async () => resposta(0);
const pago = async () => resposta(1);
/**
 * Never settles, so only the time limit in `querPagar` ends the wait.
 */
const calada = () => new Promise<never>(() => {});
const falha = async () => ({ok: false, status: 500, problem: 'SERVER_ERROR'}) as const;

const getDadosMensalidade = jest.fn<Promise<ApiResponse<{numRows: number}>>, []>();
jest.spyOn(candidatoCentralApi(), 'getDadosMensalidade').mockImplementation(getDadosMensalidade);
const perguntar = jest
  .spyOn(dialog, 'alert')
  .mockImplementation((_titulo, _mensagem, botoes) => botoes?.find(({text}) => text === 'Não')?.onPress?.());

beforeEach(() => {
  jest.useFakeTimers();
  perguntar.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
  session.raise();
});

/**
 * The check is started but not awaited, because with `calada` it would never end.
 */
const paginaFechada = async (mensalidade: ReturnType<typeof primeiraMensalidade>) =>
  void mensalidade.conferir(await mensalidade.iniciar());
/**
 * Begins two payments and closes neither, so both notes have to go before a press passes without a
 * question. The limit is 5 minutes: after 4 the notes are too young to be checked, after 6 the
 * record decides.
 */
const appEncerradoHa =
  (minutos: number) =>
  async ({iniciar}: ReturnType<typeof primeiraMensalidade>) => {
    await iniciar();
    await iniciar();
    jest.setSystemTime(Date.now() + minutos * UM_MINUTO);
  };

test.each([
  ['closed without a payment', paginaFechada, semPagamento, 'paga'],
  ['closed after a payment', paginaFechada, pago, 'pergunta'],
  ['closed, and nobody can tell', paginaFechada, calada, 'pergunta'],
  ['closed, and the record fails', paginaFechada, falha, 'pergunta'],
  ['lost with the app just now', appEncerradoHa(4), semPagamento, 'pergunta'],
  ['lost with the app', appEncerradoHa(6), semPagamento, 'paga'],
  ['lost with the app after a payment', appEncerradoHa(6), pago, 'pergunta'],
  ['lost with the app, and nobody can tell', appEncerradoHa(6), calada, 'pergunta'],
])('a press after a card page that was %s', async (caso, terminar, registro, fim) => {
  getDadosMensalidade.mockImplementation(registro);
  // The name of the case serves as the applicant's code, which keeps the notes of the cases apart.
  const mensalidade = primeiraMensalidade({cdCandidato: caso});
  await terminar(mensalidade);
  const querPagar = mensalidade.querPagar(() => true);
  // `querPagar` waits at most 5000 ms for the record, so the silent cases are settled by now, too.
  await jest.advanceTimersByTimeAsync(5000);
  expect(await querPagar).toBe(fim === 'paga');
  expect(perguntar).toHaveBeenCalledTimes(fim === 'paga' ? 0 : 1);
});

test('a page opened while the record is silent is not forgotten with the one before', async () => {
  let responder = () => {};
  getDadosMensalidade.mockImplementation(
    () => new Promise(resolve => (responder = () => resolve(resposta(0)))),
  );
  const mensalidade = primeiraMensalidade({cdCandidato: 1});
  await appEncerradoHa(6)(mensalidade);
  void mensalidade.querPagar(() => true);
  await jest.advanceTimersByTimeAsync(5000);
  await mensalidade.iniciar();
  // The record says "not paid" only now, when a newer page is open. The second `responder` serves
  // a second look at the record. Both answers concern the old payment, so the new note must
  // survive and the last press must lead to the question.
  responder();
  await jest.advanceTimersByTimeAsync(2000);
  responder();
  perguntar.mockClear();
  const querPagar = mensalidade.querPagar(() => true);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await querPagar).toBe(false);
});
