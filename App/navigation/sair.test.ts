/*
 * Checks that `sair` empties the tokens even when the usage log hangs or the storage can't be
 * read, and that it leaves a newer login alone. Each test starts with a signed-in student and a
 * remembered user name, which must outlast the sign-out.
 */
import {keyValue} from '../core/platform/storage/keyValue';
import {session} from '../core/session/session';
import {localServer} from '../testing/localServer';
import {signIn} from '../testing/signIn';
import {sair} from './sair';

const server = localServer();
const EVENTO = 'log-acesso-api-controller/api/evento/';
const eventos = async () => (await server.control.received(EVENTO)).length;

beforeEach(async () => {
  await signIn();
  await keyValue.multiSet([['usernameLoginRaOuCpf', '123456-7']]);
});

test('one sign-out at a time; the login screen still knows who it was', async () => {
  // The first call marks itself as running before its first `await`, so the second returns at once
  // and one event is sent.
  await Promise.all([sair(), sair()]);
  expect(await eventos()).toBe(1);
  expect(await session.tokens()).toEqual({token: '', refreshToken: ''});
  expect(await keyValue.get('usernameLoginRaOuCpf')).toBe('123456-7');
  expect(await session.credenciais()).toMatchObject({username: '123456-7'});
});

test("a hanging log service keeps nobody signed in, and a screen's own event hardly anybody waiting", async () => {
  jest.useFakeTimers();
  const left = sair(() => new Promise(() => undefined));
  // The event never ends, so `sair` goes on only when its limit of 500 ms has passed. Real timers
  // return before the remaining steps are awaited.
  await jest.advanceTimersByTimeAsync(500);
  jest.useRealTimers();
  await left;
  expect(await session.tokens()).toEqual({token: '', refreshToken: ''});
});

test('a storage that cannot be read stops no sign-out', async () => {
  const get = jest.spyOn(keyValue, 'get').mockRejectedValue(new Error('Storage'));
  await sair();
  get.mockRestore();
  expect(await session.tokens()).toEqual({token: '', refreshToken: ''});
  expect(await keyValue.get('usernameLoginRaOuCpf')).toBe('123456-7');
});

test('a login that starts meanwhile ends the sign-out and frees the next one', async () => {
  // With 300 ms the event is still on its way when the new login starts, yet ends within the limit
  // of 500 ms.
  await server.control.fault(EVENTO, {delay: 300});
  const left = sair();
  session.raise();
  await signIn('223456-1');
  const {token} = await session.tokens();
  await left;
  // `sair` finds that its session is over and returns before clearing anything, so the new
  // student's token stays.
  expect(await session.tokens()).toMatchObject({token});

  await sair();
  expect(await session.tokens()).toEqual({token: '', refreshToken: ''});
});
