import type {CandidatoCaptacao} from '@/api/gateway/candidatoTypes';
import type {ApiResponse} from '@/core/http/types';
import {dialogQueue} from '@/core/platform/dialogQueue';
import {norvelPort} from '@/core/platform/norvelPort';
import {session} from '@/core/session/session';
import {enviarInscricao} from './enviarInscricao';

/**
 * A timeout tells neither acceptance nor refusal, so the list of applications has to settle it.
 */
const PERDIDA: ApiResponse<CandidatoCaptacao> = {ok: false, problem: 'TIMEOUT_ERROR'};
/**
 * The position becomes `cdCandidato`, so in `lista('tok-0', 'tok-1')` the second token belongs to
 * candidate 1.
 */
const lista = (...tokens: string[]) =>
  jest.fn(async () => ({
    ok: true as const,
    status: 200,
    problem: null,
    data: tokens.map((cdToken, cdCandidato) => ({cdToken, cdCandidato})),
  }));

beforeEach(() => {
  jest.useFakeTimers();
  norvelPort.values = {};
});

async function inscrever(
  cpf: string,
  cdToken: string,
  listar: ReturnType<typeof lista>,
  responder = async () => PERDIDA,
) {
  const enviar = jest.fn(responder);
  // Not awaited yet, because the waits inside it end only when the fake timers are run on the next
  // line.
  const fim = enviarInscricao({cpf, oferta: 'EGRAD_ADM MGA', cdToken, enviar, listar});
  await jest.runAllTimersAsync();
  return [await fim, enviar.mock.calls.length];
}

// CPF 2 sees "tok-1" in the list but never used it, so it isn't hers. CPF 1 has kept it from her
// first attempt and gets candidate 1 without sending again.
test('an application that arrived late is found under its former token, by its own applicant alone', async () => {
  expect(await inscrever('1', 'tok-1', lista())).toEqual([{motivo: undefined}, 1]);
  expect(await inscrever('2', 'tok-2', lista('tok-1'))).toEqual([{motivo: undefined}, 1]);
  expect(await inscrever('1', 'tok-3', lista('tok-0', 'tok-1'))).toEqual([
    {candidato: {cdToken: 'tok-1', cdCandidato: 1}},
    0,
  ]);
});

// Raising the session during the send keeps the tokens from being forgotten on success, so "tok-6"
// is still known to the second attempt.
test('one that is accepted after the applicant has left it is found when she starts again', async () => {
  const candidato = {cdToken: 'tok-6', cdCandidato: 1};
  await inscrever('5', 'tok-6', lista(), async () => {
    session.raise();
    return {ok: true, status: 200, problem: null, data: candidato};
  });
  expect(await inscrever('5', 'tok-7', lista('tok-0', 'tok-6'))).toEqual([{candidato}, 0]);
});

// There is a `dsErro` and no `cdCandidato`, so the reason is returned instead of a candidate.
test('a refusal that comes with status 200 makes no candidate', async () => {
  const data = {dsErro: 'CPF já inscrito'};
  const enviar = async () => ({ok: true, status: 200, problem: null, data}) as const;
  const fim = enviarInscricao({cpf: '4', oferta: 'EGRAD_ADM MGA', cdToken: 'tok-5', enviar, listar: lista()});
  await jest.runAllTimersAsync();
  expect(await fim).toEqual({motivo: 'CPF já inscrito'});
});

test('a page in the place of the list of applications leaves a lost one in doubt', async () => {
  // A plain 404 would count as an empty list. The HTML body prevents that, and the outcome stays
  // open until the dialog is closed.
  const listar = async () =>
    ({ok: false, status: 404, problem: 'CLIENT_ERROR', data: '<html>Em manutenção</html>'}) as const;
  const enviar = async () => PERDIDA;
  const fim = enviarInscricao({cpf: '3', oferta: 'EGRAD_ADM MGA', cdToken: 'tok-4', enviar, listar});
  await jest.runAllTimersAsync();
  const dialog = dialogQueue.current()!;
  dialogQueue.remove(dialog);
  dialog.buttons.find(({text}) => text === 'Fechar')!.onPress!();
  expect(await fim).toBeUndefined();
});
