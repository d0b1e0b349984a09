/*
 * Checks how the gateway client renews its token after a 401, and how the token service is asked
 * for one. A fake server gives prepared answers and records what arrives, and the token in storage
 * shows the outcome. Where timing matters, a test holds back an answer with `hold`, waits until
 * the expected number of requests has arrived, changes something and then releases it.
 */
import '../../../jest.http';

import {path, raw} from '@/core/http/path';
import {type FakeAnswer, startTokenServer} from '@/core/http/tokenServer.fake';
import {keyValue} from '@/core/platform/storage/keyValue';
import {session} from '@/core/session/session';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {GatewayBaseApi, type GatewayClient} from './GatewayBaseApi';
import {gatewayTokenApi} from './GatewayTokenApi';

const TOKEN = '/auth-server/oauth/token';
/**
 * Requests to this address start without a token, even if one is stored.
 */
const ATTENDANCE = '/approfessor-bff-frequency-student-api/aula';
/**
 * The refresh token is derived from the access token, so 'new' comes with 'new-refresh' and a test
 * can tell which answer was stored.
 */
const newToken = (access_token: string): FakeAnswer => [
  200,
  {access_token, refresh_token: `${access_token}-refresh`},
];

let server: Awaited<ReturnType<typeof startTokenServer>>;
let api: GatewayClient;

beforeAll(async () => {
  server = await startTokenServer();
});
afterAll(() => server.close());
// Each test starts with the token 'old', no refresh token and a new client, so that no state of an
// earlier client carries over.
beforeEach(async () => {
  server.reset();
  await keyValue.multiSet([
    ['msToken', 'old'],
    ['msRefreshToken', ''],
  ]);
  api = GatewayBaseApi(server.url, 'Bearer');
});

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/**
 * Shortens the requests to lines such as "/pais Bearer old", with "-" for a missing Authorization
 * and "token" for a request to the token service.
 */
const arrived = () =>
  server.received.map(({line, headers}) => {
    const address = line.split(' ')[1];
    return address === TOKEN ? 'token' : `${address} ${headers.authorization ?? '-'}`;
  });

/**
 * `answers` are for the address and `tokens` for the token service, both in order of use. `sent`,
 * `status` and `stored` are compared with the result as one object, so their names must match
 * those in the test.
 */
interface Case {
  address?: string;
  answers?: FakeAnswer[];
  tokens?: FakeAnswer[];
  sent: string[];
  status: number;
  stored: string;
}

/**
 * The second case shows the limit: after 'old' is refused, A, B and C are fetched and tried in
 * turn, which makes four requests and three tokens. Then the 401 goes to the caller, and C stays
 * stored although it was refused.
 */
const cases: Record<string, Case> = {
  'a new token repeats the request': {
    answers: [[401], [200]],
    tokens: [newToken('new')],
    sent: ['/pais Bearer old', 'token', '/pais Bearer new'],
    status: 200,
    stored: 'new',
  },
  'a request that is always refused gets three tokens': {
    answers: [[401]],
    tokens: [newToken('A'), newToken('B'), newToken('C')],
    sent: [
      '/pais Bearer old',
      'token',
      '/pais Bearer A',
      'token',
      '/pais Bearer B',
      'token',
      '/pais Bearer C',
    ],
    status: 401,
    stored: 'C',
  },
  'a 401 to the token request is a refusal': {
    answers: [[401]],
    tokens: [[401]],
    sent: ['/pais Bearer old', 'token'],
    status: 401,
    stored: 'old',
  },
  'an answer without a token is a refusal': {
    answers: [[401]],
    tokens: [[200, {}]],
    sent: ['/pais Bearer old', 'token'],
    status: 401,
    stored: 'old',
  },
  'other errors ask for no token': {
    answers: [[503]],
    sent: ['/pais Bearer old'],
    status: 503,
    stored: 'old',
  },
  'attendance gets the stored token only after a 401': {
    address: ATTENDANCE,
    answers: [[401], [200]],
    tokens: [newToken('new')],
    sent: [`${ATTENDANCE} -`, 'token', `${ATTENDANCE} Bearer new`],
    status: 200,
    stored: 'new',
  },
};

test.each(Object.entries(cases))(
  '%s',
  async (_, {address = '/pais', answers = [], tokens = [], ...expected}) => {
    // Twice, because one request's refusals must not count for the next.
    for (let call = 0; call < 2; call += 1) {
      server.reset();
      // The first round may have stored another token, and the second must start from 'old' again.
      await keyValue.set('msToken', 'old');
      server.answer(address, ...answers);
      server.answer(TOKEN, ...tokens);
      const {status} = await api.get(raw(address));
      expect({sent: arrived(), status, stored: await keyValue.get('msToken')}).toEqual(expected);
    }
  },
);

test('requests refused while a token is on its way wait for that one', async () => {
  server.answer(TOKEN, newToken('new'));
  server.accept('new');
  // The hold must be in place before the calls start, or the token could arrive before all three
  // are refused.
  const release = server.hold(TOKEN);
  const calls = [api.get(path`/pais`), api.get(path`/curso`), api.post(path`/candidato`, {})];
  // Four are the three refused requests and the single token request they share.
  while (server.received.length < 4) await wait(2);
  await wait(500); // until the three refusals have come back
  release();
  expect((await Promise.all(calls)).map(({ok}) => ok)).toEqual([true, true, true]);
  expect(arrived().filter(line => line === 'token')).toHaveLength(1);
  expect(await keyValue.get('msRefreshToken')).toBe('new-refresh');
});

test('a token that comes after the session has changed is neither stored nor used', async () => {
  server.answer(TOKEN, newToken('new'));
  const release = server.hold(TOKEN);
  const call = api.get(path`/pais`);
  // Two requests mean that the 401 has come back and the token request is waiting at the server.
  while (server.received.length < 2) await wait(2);
  // The session changes while the token is on its way, so the caller gets the first 401 and 'old'
  // stays in storage.
  session.raise();
  release();
  expect((await call).status).toBe(401);
  expect(arrived()).toEqual(['/pais Bearer old', 'token']);
  expect(await keyValue.get('msToken')).toBe('old');
});

test('a refusal that comes after the session has changed asks for no token', async () => {
  server.answer('/pais', [401]);
  const release = server.hold('/pais');
  const call = api.post(path`/pais`, {});
  // Here the request itself is held, so the session changes before its 401 reaches the client.
  while (server.received.length < 1) await wait(2);
  session.raise();
  release();
  expect((await call).status).toBe(401);
  expect(arrived()).toEqual(['/pais Bearer old']);
});

test('without a stored token a call keeps its own Authorization', async () => {
  // A token of blanks counts as none, so the header given with the call isn't replaced.
  await keyValue.set('msToken', '  ');
  server.accept('own');
  await api.get(path`/pais`, undefined, {headers: {Authorization: 'Bearer own'}});
  expect(arrived()).toEqual(['/pais Bearer own']);
});

// Characters such as "&", "=", "+" and "%" have a meaning in a form body and would split or change
// the password if they weren't encoded.
test('name, password and client secret reach the token service unchanged', async () => {
  // "€" lies outside Latin-1, which `btoa` alone can't encode, so the secret must go through UTF-8
  // first.
  jest.replaceProperty(EnvironmentConfig, 'msClientSecret', 'ação€');
  jest.replaceProperty(EnvironmentConfig as {baseURLMS: string}, 'baseURLMS', server.url);
  server.answer(TOKEN, [401]);
  const {createToken} = gatewayTokenApi();
  expect((await createToken('123456-7', 'a&b=c+d%20 é')).status).toBe(401);
  // With an empty name and password the request asks for a token for the app itself, not for a
  // user.
  await createToken('', '');
  // Relies on the order of the two awaited calls: the user's request first, then the app's.
  const [user, app] = server.received.map(({body}) => body);
  expect(Object.fromEntries(new URLSearchParams(user))).toEqual({
    username: '123456-7',
    password: 'a&b=c+d%20 é',
    grant_type: 'password',
  });
  expect(app).toBe('grant_type=client_credentials');
  const basic = server.received[0].headers.authorization?.replace('Basic ', '') ?? '';
  expect(Buffer.from(basic, 'base64').toString()).toBe(`${EnvironmentConfig.msClientId}:ação€`);
});
