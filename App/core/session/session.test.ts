/*
 * Checks what a clear, a login, a sign-out and a failing write do to the stored session, the
 * session number and the promises that callers get. Spies on `keyValue` and `vault` record the
 * writes or make them fail, and are removed after each test. The number lives in the `session`
 * module and isn't reset between tests, so it is compared with one read at the start.
 */
import {keyValue} from '../platform/storage/keyValue';
import {vault} from '../platform/storage/vault';
import {AsyncStorageService} from './AsyncStorageService';
import {session} from './session';
import {useStorageService} from './useStorageService';

/**
 * The order matters: the written pairs are compared with this list one by one.
 */
const CLEARED = [
  'idSessao',
  'token',
  'refreshToken',
  'msToken',
  'msRefreshToken',
  'parametros',
  'userDetail',
  'perfis',
  'permissoes',
  'contadorResetPermissao',
  'jwt_token_lormi',
  'jwt_token_lormi_date',
  'decoded_payload',
  'lormi_espe',
  'lormi_curso',
  'lormi_modalidade',
  'lormi_aluno_drovenalia',
  'lormi_novo_norvel',
  'cacheArquivos',
];
const storage = new AsyncStorageService();

afterEach(() => jest.restoreAllMocks());

test('the clear blanks the 19 session keys in one write and touches nothing else', async () => {
  const write = jest.spyOn(keyValue, 'multiSet');
  const writeCredentials = jest.spyOn(vault, 'set');
  await session.clear();
  // The outer list holds the calls, the next one the arguments of a call, so a second write would
  // fail the test as well.
  expect(write.mock.calls).toEqual([[CLEARED.map(key => [key, ''])]]);
  expect(writeCredentials).not.toHaveBeenCalled();
});

test('the callback of a clear runs after the write, also when that has failed', async () => {
  const callback = jest.fn();
  const write = jest.spyOn(keyValue, 'multiSet').mockRejectedValueOnce(new Error('disk'));
  await storage.clear(callback);
  expect(callback).toHaveBeenCalledTimes(1);
  // Jest counts the calls of all mocks in one sequence, so the smaller number belongs to the
  // earlier call.
  expect(write.mock.invocationCallOrder[0]).toBeLessThan(callback.mock.invocationCallOrder[0]);
});

test('the class writes no empty value, the hook blanks a key with it', async () => {
  await storage.set('cor', 'azul');
  await storage.set('cor', '');
  await storage.set('cor', undefined);
  expect(await storage.get('cor')).toBe('azul');
  await useStorageService().set('cor', '');
  expect(await storage.get('cor')).toBeFalsy();
});

test('the number rises with a sign-out and a login, not with a clear', async () => {
  const number = session.number();
  await session.clear();
  expect(session.isCurrent(number)).toBe(true);
  // Not awaited yet, because the number must have changed before the storage has finished its
  // write.
  const signedOut = session.signOut();
  expect(session.isCurrent(number)).toBe(false);
  await signedOut;
  expect(session.isCurrent(session.raise())).toBe(true);
  expect(session.number()).toBe(number + 2);
});

test('a decision about the tokens never rests on a pair that has been replaced meanwhile', async () => {
  await session.storeTokens({token: 'T1', refreshToken: 'R1'});
  // The first read is still waiting when T2 is stored below. That raises the count of token
  // writes, so `withTokens` reads again before it calls the function.
  const seen = session.withTokens(({token}) => token);
  void session.storeTokens({token: 'T2'});
  expect(await seen).toBe('T2');
  // A pair without a refresh token leaves the stored one as it was, hence R1.
  expect(await session.tokens()).toEqual({token: 'T2', refreshToken: 'R1'});
});

test('a write that fails and that nobody waits for is no unhandled rejection', async () => {
  jest.spyOn(vault, 'set').mockRejectedValue(new Error('locked'));
  const unhandled = jest.fn();
  process.on('unhandledRejection', unhandled);
  jest.spyOn(keyValue, 'multiSet').mockRejectedValue(new Error('disk'));
  void session.setCredentials('123456-7', 'segredo');
  void storage.multiSet([['cor', 'azul']]);
  await expect(session.setPassword('outra')).rejects.toThrow('locked');
  // Node reports unhandled rejections only after the pending promise callbacks have run, so the
  // check has to wait for a timer.
  await new Promise(resolve => setTimeout(resolve, 0));
  expect(unhandled).not.toHaveBeenCalled();
  process.off('unhandledRejection', unhandled);
});
