/*
 * Checks that `signOut` clears the session once, whatever the usage log does, and gives way to a
 * login that starts meanwhile. Holding the log's answer stops a sign-out halfway, so the tests can
 * look at the stored state or sign somebody else in before it goes on. Each test begins signed in,
 * with the remembered values stored.
 */
import {norvelPort} from '@/core/platform/norvelPort';
import {keyValue} from '@/core/platform/storage/keyValue';
import {loadStoredSession} from '@/core/session/loadStoredSession';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {signOut} from './signOut';

const server = localServer();
const EVENTO = 'log-acesso-api-controller/api/evento/';
const eventos = async () => (await server.control.received(EVENTO)).length;

/**
 * These values must survive a sign-out unchanged.
 */
const LEMBRADOS = {usernameLoginRaOuCpf: '123456-7', ultimoUsuario: 'Camila Nogueira', playerId: 'P1'};
const lembrados = async () => Object.fromEntries(await keyValue.multiGet(Object.keys(LEMBRADOS)));

beforeEach(async () => {
  await signIn();
  await keyValue.multiSet(Object.entries(LEMBRADOS));
});

test('one sign-out at a time; the login screen still knows who it was', async () => {
  // Drops the calls recorded so far, so that the ones found below come from the sign-out.
  norvelPort.calls.length = 0;
  // Neither call is awaited before the other starts. The second finds the first already marked as
  // running and does nothing, hence the single event.
  await Promise.all([signOut(), signOut()]);
  expect(await eventos()).toBe(1);
  expect(await session.tokens()).toEqual({token: '', refreshToken: ''});
  expect(await lembrados()).toEqual(LEMBRADOS);
  expect(norvelPort.calls).toContainEqual({port: 'webData', operation: 'clear', args: []});
  expect(norvelPort.calls).toContainEqual({port: 'push', operation: 'logout', args: []});
  expect(await session.credentials()).toMatchObject({username: '123456-7'});
});

test('a hanging log service holds up no sign-out', async () => {
  jest.useFakeTimers();
  const left = signOut(() => new Promise(() => undefined));
  // Reaches exactly the 500 ms that `signOut` grants an event, which here never ends by itself.
  await jest.advanceTimersByTimeAsync(500);
  jest.useRealTimers();
  await left;
  expect(await session.tokens()).toEqual({token: '', refreshToken: ''});
});

test('whoever closes the app before the usage log has answered is signed out all the same', async () => {
  await session.openLogin('123456-7');
  expect(await loadStoredSession()).toMatchObject({isLoginOpen: true});
  await server.control.fault(EVENTO, {hold: true});
  const left = signOut();
  // Read while the event is still held, so the login must have been closed before `signOut` began
  // to wait. The same function gave true a moment earlier.
  expect(await loadStoredSession()).toMatchObject({isLoginOpen: false});
  await server.control.release();
  await left;
});

test('a login that starts meanwhile ends the sign-out and frees the next one', async () => {
  await server.control.fault(EVENTO, {hold: true});
  const left = signOut();
  // Changes the session right after the sign-out has begun. When that one resumes, `isCurrent()`
  // gives false and it returns without touching the new tokens.
  session.raise();
  await signIn('223456-1');
  const {token} = await session.tokens();
  await server.control.release();
  await left;
  expect(await session.tokens()).toMatchObject({token});

  // The ended sign-out must not leave its mark behind, or this call would return at once and the
  // tokens would stay.
  await signOut();
  expect(await session.tokens()).toEqual({token: '', refreshToken: ''});
});
