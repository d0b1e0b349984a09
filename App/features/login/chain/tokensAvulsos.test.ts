/*
 * Checks the token requests made outside the login chain, and the recording of an applicant's
 * access, against a local server. The common concern is what must stay untouched: the student's
 * login name, a token already stored, and a session that has ended in the meantime.
 */
import {keyValue} from '@/core/platform/storage/keyValue';
import {loadStoredSession} from '@/core/session/loadStoredSession';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import type {Sessao} from '../../../../local-server/main/account/usageLog';
import {realizarLoginCaptacao, recriarTokenByPassManterLogado} from './tokensAvulsos';
import {useAutenticacaoService} from './useAutenticacaoService';

const server = localServer();
const CRIAR = 'POST /token/create';

test('the recruitment account signs in beside the student, whose login name stays', async () => {
  await session.setCredentials('123456-7', 'norvel123');
  // With false the token is only handed to the caller, and storage stays empty.
  const entregue = await realizarLoginCaptacao(false);
  expect(entregue?.data?.token).toBeTruthy();
  expect(await keyValue.get('token')).toBeFalsy();

  const guardado = await realizarLoginCaptacao();
  expect((await session.tokens()).token).toBe(guardado?.data?.token);
  expect(await session.credentials()).toEqual({username: '123456-7', password: 'norvel123'});

  await server.control.fault(CRIAR, {status: 500});
  // A failure is reported as `undefined`, not thrown, and the token stored before remains.
  expect(await realizarLoginCaptacao()).toBeUndefined();
  expect((await session.tokens()).token).toBe(guardado?.data?.token);
});

test('a signed-in student gets a new token, or the reason why not', async () => {
  await signIn();
  const {token} = await session.tokens();
  // The name is given without its hyphen and is stored as '123456-7'.
  await recriarTokenByPassManterLogado('1234567', 'norvel123');
  expect((await session.tokens()).token).not.toBe(token);
  expect((await session.credentials()).username).toBe('123456-7');
  // The id is still that of the sign-in, so a new token has not replaced the recorded session.
  expect(await keyValue.get('idSessao')).toBe('1');

  await server.control.fault(CRIAR, {status: 500});
  await expect(recriarTokenByPassManterLogado('1234567', 'norvel123')).rejects.toThrow(
    'Falha ao realizar o login, verifique seu usuário / senha.',
  );
});

test('a token that arrives after a sign-out is not stored', async () => {
  await signIn();
  // Holds both token requests, so that the sign-out falls between request and answer.
  await server.control.fault(CRIAR, {hold: true, times: 2});
  const atrasados = Promise.allSettled([
    recriarTokenByPassManterLogado('123456-7', 'norvel123'),
    realizarLoginCaptacao(),
  ]);
  await session.signOut();
  await server.control.release();
  // The two functions report the same situation differently: the first one rejects, the second one
  // resolves to `undefined`.
  expect(await atrasados).toMatchObject([{status: 'rejected'}, {value: undefined}]);
  expect((await session.tokens()).token).toBe('');
});

test("an applicant's access is recorded and signs no student in", async () => {
  const {salvarSessao} = useAutenticacaoService();
  const callback = jest.fn();
  await session.setCredentials('123456-7', 'norvel123');
  await salvarSessao('529.982.247-25', '', callback);
  const [sessao] = (await server.control.get('', 'sessoes')) as Sessao[];
  expect(sessao).toMatchObject({cdUsuario: '529.982.247-25', dsDispositivoAcesso: 'CELULAR'});
  expect(await keyValue.get('idSessao')).toBe(String(sessao.id));
  expect(callback).toHaveBeenCalledTimes(1);
  // The id is in storage, as checked above, yet loading the stored session doesn't take it for a
  // student's.
  expect(await loadStoredSession()).toMatchObject({idSessao: null, isLoginOpen: false});

  await server.control.fault('/api/sessao/', {status: 500});
  await expect(salvarSessao('529.982.247-25', '', callback)).rejects.toThrow(
    'Falha ao gerar os dados da sessão, por favor, tente novamente.',
  );
  // The count hasn't moved, so the callback was not called for the failed recording.
  expect(callback).toHaveBeenCalledTimes(1);
});
