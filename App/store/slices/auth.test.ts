/*
 * Tests the login from request to stored session against a local server, and the texts that a
 * failed login yields. The main concern is what must survive: a refused, offline or outdated login
 * leaves the tokens, session id and push id in storage as they were. Each test starts signed in.
 */
import type {Problem} from '@/core/http/types';
import {network} from '@/core/platform/phone/network';
import {keyValue} from '@/core/platform/storage/keyValue';
import {loadStoredSession} from '@/core/session/loadStoredSession';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {requestLogin} from '../requests';
import {store} from '../store';
import {auth} from './auth';
import {getInternalServerErrorMessage, WRONG_LOGIN} from './getInternalServerErrorMessage';

const server = localServer();
const CREATE = '/token/create';
const again = {username: '123456-7', password: 'norvel123'};

beforeEach(async () => {
  await signIn();
  await keyValue.set('playerId', 'P1');
});

/**
 * Reduces the tokens to booleans, since only their presence matters here; `playerId` shows whether
 * unrelated storage was touched.
 */
const stored = async () => {
  const [[, token], [, idSessao], [, playerId]] = await keyValue.multiGet(['token', 'idSessao', 'playerId']);
  return {hasToken: Boolean(token), hasSessao: Boolean(idSessao), playerId};
};
const UNTOUCHED = {hasToken: true, hasSessao: true, playerId: 'P1'};

test('a new login keeps the credentials and the new tokens', async () => {
  // An old password and a closed login make sure that the checks below see what the new login
  // wrote.
  await session.setPassword('old');
  await session.closeLogin();
  const before = await session.tokens();
  expect(await requestLogin(again)).toMatchObject({outcome: 'ok'});
  const tokens = await session.tokens();
  expect(tokens.token).not.toBe(before.token);
  expect(await session.credentials()).toEqual(again);
  expect(await loadStoredSession()).toMatchObject({isLoginOpen: true});
  // An exact comparison, which would also fail if the password had got into the state.
  expect(store.stateOf(auth)).toEqual({fetching: false, error: null, username: again.username, ...tokens});
});

test('a bare record does the same as its creator', async () => {
  const login = new Promise<void>((resolve, reject) =>
    store.dispatch({type: 'LOGIN_REQUEST', data: again, resolve: () => resolve(), reject}),
  );
  // The reducer runs within dispatch, so this holds before the login has awaited anything.
  expect(store.stateOf(auth).fetching).toBe(true);
  await login;
});

test('without connection nothing is asked and the session stays', async () => {
  jest.spyOn(network, 'isConnected').mockResolvedValueOnce(false);
  // Counted beforehand because the sign-in and earlier tests may have called the same path.
  const asked = (await server.control.received(CREATE)).length;
  expect(await requestLogin(again)).toEqual({
    outcome: 'failed',
    error: 'Problema de conexão, por favor, verifique sua conexão com a internet.',
  });
  // The state holds the text without the final full stop that the caller gets.
  expect(store.stateOf(auth).error).toEqual({
    message: 'Problema de conexão, por favor, verifique sua conexão com a internet',
  });
  expect(await server.control.received(CREATE)).toHaveLength(asked);
  expect(await stored()).toEqual(UNTOUCHED);
});

test.each([503, 401])('a login that fails with %p leaves the running session', async status => {
  // Opened first, so that the last check can show that the failure didn't close it.
  await session.openLogin(again.username);
  await server.control.fault(CREATE, {status, body: {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'}});
  expect(await requestLogin(again)).toEqual({outcome: 'failed', error: WRONG_LOGIN});
  expect(await stored()).toEqual(UNTOUCHED);
  expect(await loadStoredSession()).toMatchObject({isLoginOpen: true});
});

test('an answer for an earlier session stores nothing and blanks nothing', async () => {
  await server.control.fault(CREATE, {status: 403});
  const late = requestLogin(again);
  // The login is still waiting here. The store forgets it, so serveLogin stops at its next
  // isCurrent check and writes nothing.
  session.raise();
  expect(await late).toEqual({outcome: 'superseded'});
  expect(await stored()).toEqual(UNTOUCHED);
});

const INESPERADO = 'Erro inesperado, por favor, tente novamente mais tarde';
/**
 * Each message is followed by a line break, hence 'a\nb\n' in the table.
 */
const errors = [{message: 'a'}, {message: 'b'}];

// The columns are status, body, technical text and text for the student. A `message` wins over
// `errors`, and a `cause` that is an object is not used. The last row shows the cut of a long
// body: two characters of JSON and 7997 times x make 7999.
test.each([
  [401, {errorCode: 'X'}, 'USER_OR_PASSWORD_NOT_FOUND', WRONG_LOGIN],
  [401, 'recusado', 'recusado', WRONG_LOGIN],
  [502, {message: 'x'}, 'USER_OR_PASSWORD_NOT_FOUND', WRONG_LOGIN],
  [500, 'caiu', 'caiu', WRONG_LOGIN],
  [500, {errors}, 'a\nb\n', INESPERADO],
  [500, {errors: []}, '', INESPERADO],
  [500, {errors, message: 'm', cause: 'c'}, 'm', 'm'],
  [500, {errors, cause: {code: 1}}, 'a\nb\n', INESPERADO],
  [500, {stackTrace: ['x'.repeat(9000)]}, `["${'x'.repeat(7997)}`, `${INESPERADO}.`],
])('what a failed login tells: %p %p', (status, data, mensagem, prettier) =>
  expect(getInternalServerErrorMessage({ok: false, status, data, problem: 'SERVER_ERROR'})).toEqual({
    mensagem,
    prettier,
  }),
);

// Without an answer the technical text is the name of the problem; a cancelled login shows that
// name to the student, too.
test.each<[Problem, string]>([
  ['NETWORK_ERROR', 'Ocorreu um problema, verifique sua conexão com a internet.'],
  ['TIMEOUT_ERROR', 'Falha ao realizar o login, verifique sua conexão com a internet.'],
  ['CANCEL_ERROR', 'CANCEL_ERROR'],
])('what a login without an answer tells: %p', (problem, prettier) =>
  expect(getInternalServerErrorMessage({ok: false, problem})).toEqual({mensagem: problem, prettier}),
);
