/*
 * Follows the remembered credentials through a login: `attempt` stores what was typed, then either
 * `accept` confirms it with the student's login names or `restore` brings back what was there
 * before. `passwordOf` gives the password only for login names that were accepted with it. Each
 * test begins with Ana signed in and accepted under a CPF and two account numbers.
 */
import {norvelPort} from '../platform/norvelPort';
import {vault} from '../platform/storage/vault';
import {credentials} from './credentials';

const ANA = {username: '123456-7', password: 'da Ana'};
const CPF_DA_ANA = '52998224725';

beforeEach(async () => {
  await credentials.attempt(ANA.username, ANA.password);
  await credentials.accept([CPF_DA_ANA, ANA.username, '1234575']);
});

test.each([
  ['her own number with a typo', ANA.username, 'da Ane'],
  ["a friend's number", '223456-1', 'do Beto'],
])('a refused login with %s leaves what was remembered', async (_, username, password) => {
  await credentials.attempt(username, password);
  // The vault already holds the refused credentials, but the list of accepted names is empty, so
  // no name gets a password.
  expect(await vault.get()).toEqual({username, password});
  expect(await credentials.passwordOf(ANA.username)).toBeUndefined();
  expect(await credentials.passwordOf(username)).toBeUndefined();

  // A second try, while nobody has answered the first one.
  await credentials.attempt(username, `${password}?`);
  // Goes back to Ana and not to the first refused try, because only the first attempt records the
  // state before it.
  await credentials.restore();
  expect([await vault.get(), await credentials.read()]).toEqual([ANA, ANA]);
  expect(await credentials.passwordOf(ANA.username)).toBe(ANA.password);
  expect(await credentials.passwordOf(username)).toBe(username === ANA.username ? ANA.password : undefined);
});

test('a login to another account of hers keeps the password while nobody has answered it', async () => {
  // 123457-5 is on Ana's list as 1234575 and the password is the same, so the list isn't emptied.
  await credentials.attempt('123457-5', ANA.password);
  expect(await credentials.passwordOf(CPF_DA_ANA)).toBe(ANA.password);
  await credentials.restore();
  expect(await credentials.read()).toEqual(ANA);
});

test('one password for a CPF and its accounts, and none for anybody else', async () => {
  await credentials.attempt('123457-5', ANA.password);
  await credentials.accept(['123457-5']);
  for (const login of ['529.982.247-25', '1234567', '123457-5'])
    expect(await credentials.passwordOf(login)).toBe(ANA.password);

  await credentials.attempt('223456-1', 'do Beto');
  // This name isn't on the earlier list, so the list is replaced instead of extended, and Ana's
  // CPF drops out.
  await credentials.accept(['223456-1']);
  expect(await credentials.passwordOf('2234561')).toBe('do Beto');
  expect(await credentials.passwordOf(CPF_DA_ANA)).toBeUndefined();
});

test('web pages forget an account when another one signs in, not when the same one does', async () => {
  // The sign-in before each test may have left calls of its own here.
  norvelPort.calls.length = 0;
  await credentials.attempt(ANA.username, ANA.password);
  expect(norvelPort.calls).toEqual([]);
  await credentials.attempt('223456-1', 'do Beto');
  expect(norvelPort.calls).toEqual([{port: 'webData', operation: 'clear', args: []}]);
});
