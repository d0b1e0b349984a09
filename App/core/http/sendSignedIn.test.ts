/*
 * Runs real clients against a local HTTP server to check how a 401 is handled: renew the token,
 * else create one from the credentials, then repeat the request or hand back the first 401. Most
 * tests compare the caller's answer, the order of the lines the server received and what is left
 * in storage. Session, storage and server are shared by the tests, so each test starts from the
 * same pair of tokens and an emptied server. Holding an endpoint lets a test change the session
 * while a call is still waiting.
 */
import {keyValue} from '../platform/storage/keyValue';
import {vault} from '../platform/storage/vault';
import {passwordChange} from '../session/passwordChange';
import {session} from '../session/session';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import {BaseApi} from './BaseApi';
import {path} from './path';
import {type FakeAnswer, startTokenServer} from './tokenServer.fake';
import type {ApiClient} from './types';

let server: Awaited<ReturnType<typeof startTokenServer>>;
let api: ApiClient;
const refused = jest.fn();

beforeAll(async () => {
  server = await startTokenServer();
  // New tokens are created at this configured address, not at the client's own, so "/create"
  // arrives at this server even when a client talks to another one.
  jest.replaceProperty(EnvironmentConfig as {baseURL: string}, 'baseURL', server.url);
});
afterAll(() => server.close());

/** The student's token has expired. */
beforeEach(async () => {
  // Also empties the set of accepted tokens, which is why T1 gets a 401 unless a test accepts it.
  server.reset();
  refused.mockClear();
  session.raise();
  session.onRefusal(refused);
  await session.setCredentials('123456-7', 'segredo');
  await session.storeTokens({token: 'T1', refreshToken: 'R1'});
  // Shows whether the session was cleared: a renewal changes only the token, while clearing
  // empties this key, too.
  await keyValue.set('idSessao', '7');
  api = BaseApi(server.url);
});

const stored = async () => {
  const [[, token], [, idSessao]] = await keyValue.multiGet(['token', 'idSessao']);
  // The stand-in for the phone's storage gives null for an empty text.
  return {token: token ?? '', idSessao: idSessao ?? ''};
};
/**
 * Real `setImmediate` turns let the sockets work between two checks. There is no limit here, so a
 * condition that is never met ends with the test's timeout.
 */
const until = async (condition: () => boolean) => {
  while (!condition()) await new Promise(resolve => setImmediate(resolve));
};
/**
 * The server records a request before it holds it, so this resolves while the answer is still kept
 * back. An earlier equal line counts as well; tests that expect several count them instead.
 */
const arrived = (line: string) => until(() => server.lines().includes(line));

/**
 * The server numbers its refusals, so `refusal: 1` proves that the caller got the first 401 and
 * not that of a repetition.
 */
const FIRST_401 = {ok: false, status: 401, data: {refusal: 1}};
const GET = 'GET /notas';
const RENEW = 'POST /renew';
const CREATE = 'POST /create';
const UNTOUCHED = {token: 'T1', idSessao: '7'};
const CLEARED = {token: '', idSessao: ''};

/**
 * Without `renew` or `create` the server issues a token at that endpoint. `sent` is the complete
 * list of requests in their order.
 */
interface Case {
  renew?: FakeAnswer;
  create?: FakeAnswer;
  prepare?: () => unknown;
  sent: string[];
  answer: object;
  stored: object;
  /**
   * True only where the server refused the credentials. A session that is cleared for want of
   * credentials isn't reported to the callback.
   */
  told?: boolean;
}

/**
 * In the first case GET with T1 gets a 401, the renewal gives N1, and GET with N1 succeeds. Where
 * the renewal fails, "/create" gives C1, because each kind of token has its own count.
 */
const cases: Record<string, Case> = {
  'a renewed token repeats the request': {
    sent: [GET, RENEW, GET],
    answer: {ok: true},
    stored: {token: 'N1', idSessao: '7'},
  },
  'a refused renewal is followed by a new token from the credentials': {
    renew: [401],
    sent: [GET, RENEW, CREATE, GET],
    answer: {ok: true},
    stored: {token: 'C1', idSessao: '7'},
  },
  'so is one without an answer': {
    renew: 'cut',
    sent: [GET, RENEW, CREATE, GET],
    answer: {ok: true},
    stored: {token: 'C1', idSessao: '7'},
  },
  'and one whose answer holds no token': {
    renew: [200, {refreshToken: 'R2'}],
    sent: [GET, RENEW, CREATE, GET],
    answer: {ok: true},
    stored: {token: 'C1', idSessao: '7'},
  },
  'refused credentials clear the session': {
    renew: [401],
    create: [401, {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'}],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: CLEARED,
    told: true,
  },
  'so does an account that was closed': {
    renew: [401],
    create: [403, {errorCode: 'USER_DISABLED'}],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: CLEARED,
    told: true,
  },
  'a broken token service costs nobody the login': {
    renew: [401],
    create: [503],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'nor does a silent one': {
    renew: 'cut',
    create: 'cut',
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'nor does a firewall in its place': {
    renew: [403, '<html>'],
    create: [403, '<html>'],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'nor does a page in its place, whatever its status': {
    renew: [401],
    create: [401, '<html>'],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'nor does a gateway that lets nobody through': {
    renew: [401],
    create: [403, {message: 'Forbidden'}],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'nor does a missing one': {
    renew: [401],
    create: [404, '<html>'],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'nor does one in maintenance that answers with success': {
    renew: [200, '<html>'],
    create: [200, '<html>'],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'nor one that answers without a token': {
    renew: [500],
    create: [200, {}],
    sent: [GET, RENEW, CREATE],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'without credentials a refused renewal clears the session': {
    renew: [401],
    // With no password the renewal's answer decides alone: a 401 clears the session, and "/create"
    // is never called.
    prepare: () => session.setPassword(''),
    sent: [GET, RENEW],
    answer: FIRST_401,
    stored: CLEARED,
  },
  'without credentials a failed renewal clears nothing': {
    renew: [502],
    prepare: () => session.setPassword(''),
    sent: [GET, RENEW],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
  'nobody is signed in again from the login screen': {
    renew: [401],
    // Credentials exist here, so the refused renewal alone may not clear the session; and as
    // creating a token is forbidden, nothing further is asked.
    prepare: () => session.forbidRecreation(),
    sent: [GET, RENEW],
    answer: FIRST_401,
    stored: UNTOUCHED,
  },
};

test.each(Object.entries(cases))('%s', async (_, {renew, create, prepare, told = false, ...expected}) => {
  if (renew) server.answer('/renew', renew);
  if (create) server.answer('/create', create);
  // Runs after the common preparation, so it can take back the credentials stored there.
  await prepare?.();

  expect(await api.get(path`/notas`)).toMatchObject(expected.answer);
  expect(server.lines()).toEqual(expected.sent);
  expect(await stored()).toEqual(expected.stored);
  expect(refused).toHaveBeenCalledTimes(told ? 1 : 0);
});

// Both calls go through renewal and creation, and both are refused, but a recent change of
// password keeps the session. T1 therefore stays stored, and the second call starts with it again.
test('while the student changes the password a refusal of the old one, or of the new one, costs nothing', async () => {
  server.answer('/renew', [401]);
  server.answer('/create', [401, {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'}]);
  await passwordChange.track(() => api.get(path`/notas`));
  passwordChange.accepted();
  await session.setPassword('nova');
  await api.get(path`/notas`);
  expect(server.lines()).toEqual([GET, RENEW, CREATE, GET, RENEW, CREATE]);
  // A screen that wants a new token of its own.
  await api.post(path`/auth-api-controller/auth/token/create`, {username: '123456-7', password: 'nova'});
  expect(await stored()).toEqual(UNTOUCHED);

  // Six minutes later the change no longer counts as recent, so the same refusal now ends the
  // session. The single call of `refused` also shows that the earlier refusals didn't report
  // anything.
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 6 * 60_000);
  await api.get(path`/notas`);
  later.mockRestore();
  expect(refused).toHaveBeenCalledTimes(1);
});

// The failing store keeps the previous student's credentials while the session already has the new
// ones. Reading the store when creating a token would sign in the wrong student.
test('a token is made anew for the student who is signed in, whoever is left in the credential store', async () => {
  const locked = jest.spyOn(vault, 'set').mockRejectedValue(new Error('locked'));
  await session.tryCredentials('223456-1', 'outro segredo').catch(() => undefined);
  await session.storeTokens({token: 'T2'});
  locked.mockRestore();
  expect(await vault.get()).toMatchObject({username: '123456-7'});

  server.answer('/renew', [401]);
  expect(await api.get(path`/notas`)).toMatchObject({ok: true});
  const {body} = server.received.find(({line}) => line === CREATE)!;
  expect(JSON.parse(body)).toEqual({username: '223456-1', password: 'outro segredo'});
});

test('the renewal sends the refresh token alone, as a JSON text', async () => {
  await api.get(path`/notas`);
  // Index 0 is the refused GET, index 2 its repetition.
  const renewal = server.received[1];
  expect(renewal.body).toBe('"R1"');
  expect(renewal.headers).toMatchObject({authorization: 'T1', 'content-type': 'application/json'});
});

test('a new token is asked for with the login name in its own form, at the main gateway', async () => {
  const other = await startTokenServer();
  other.answer('/renew', [404]);
  await session.setCredentials('1234567', 'segredo');
  server.accept('C1');
  // Each server has its own set of accepted tokens, so the C1 that the main server issues must be
  // made known to the other one.
  other.accept('C1');

  expect(await BaseApi(other.url, 'Norvel').get(path`/notas`)).toMatchObject({ok: true});
  expect(server.lines()).toEqual([CREATE]);
  expect(JSON.parse(server.received[0].body)).toEqual({username: '123456-7', password: 'segredo'});
  expect(server.received[0].headers.authorization).toBeUndefined();
  // The refused GET, the renewal and the repeated GET. The client's prefix goes with the renewal,
  // too, whereas the creation at the main gateway carries no token at all.
  expect(other.received.map(({headers}) => headers.authorization)).toEqual([
    'Norvel T1',
    'Norvel T1',
    'Norvel C1',
  ]);
  expect(await vault.get()).toEqual({username: '123456-7', password: 'segredo'});
  await other.close();
});

test('the repeated request keeps method, query, body and headers', async () => {
  await api.put(path`/aluno?ano=2024`, {nome: 'José'}, {headers: {origem: 'Norvel'}});
  const [first, , second] = server.received;
  expect(second).toMatchObject({
    line: 'PUT /aluno?ano=2024',
    body: '{"nome":"José"}',
    headers: {origem: 'Norvel'},
  });
  // Puts the old token back into the second request; after that, nothing may differ, not even a
  // header the test doesn't name.
  expect({...second, headers: {...second.headers, authorization: 'T1'}}).toEqual(first);
});

test('a repeated upload is a whole form again', async () => {
  const form = new FormData();
  form.append('file', new Blob(['conteúdo']), 'a.txt');
  await api.post(path`/upload`, form, {headers: {'Content-Type': 'multipart/form-data'}});
  for (const {headers, body} of [server.received[0], server.received[2]]) {
    // The caller's header has no boundary, so it is read from what arrived. The body must end with
    // that same boundary, or the form was cut off or labelled wrongly.
    const boundary = /^multipart\/form-data; boundary=(.+)$/.exec(headers['content-type'] ?? '')?.[1];
    expect(body).toContain('filename="a.txt"');
    expect(body).toContain('conteúdo');
    expect(body.trim().endsWith(`--${boundary}--`)).toBe(true);
  }
});

test('any other answer to the repeated request is the answer, and clears nothing', async () => {
  // The first answer is used once, the last one from then on: the request gets 401, its repetition
  // 404. The renewal in between succeeded, so N1 stays stored.
  server.answer('/notas', [401], [404, {motivo: 'nenhuma'}]);
  expect(await api.get(path`/notas`)).toMatchObject({ok: false, status: 404, data: {motivo: 'nenhuma'}});
  expect(await stored()).toEqual({token: 'N1', idSessao: '7'});
});

test('an endpoint that always refuses is asked three times and logs nobody out', async () => {
  for (const calls of [1, 2, 3]) {
    // Set anew in each round, because the first answer is used up. A round sends GET, renewal,
    // GET, renewal, GET; after three rounds that makes nine GETs and six renewals, hence N6.
    server.answer('/notas', [401, {refusal: 1}], [401, {refusal: 2}]);
    expect(await api.get(path`/notas`)).toMatchObject(FIRST_401);
    expect(server.lines().filter(line => line === GET)).toHaveLength(calls * 3);
    expect(server.lines().filter(line => line === RENEW)).toHaveLength(calls * 2);
  }
  expect(await stored()).toEqual({token: 'N6', idSessao: '7'});
});

test('a wrong password is told before the renewal has an answer; no new token, blank keys', async () => {
  const refusal = {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'};
  server.answer('/create', [401, refusal]);
  // The renewal can't be answered before `release`, so an answer to the login shows that nobody
  // waits for it. The keys are already blank by then.
  const release = server.hold('/renew');
  const answer = await api.post(path`/auth-api-controller/auth/token/create`, {username: 'x', password: 'y'});
  expect(answer).toMatchObject({ok: false, status: 401, data: refusal});
  expect(await stored()).toEqual(CLEARED);
  await arrived(RENEW);
  release();
  expect(server.lines()).toEqual([CREATE, RENEW]);
});

test('a silent renewal gives up after ten seconds, and a new token is created', async () => {
  const release = server.hold('/renew');
  // Replaced before the call, so that its time limit runs on the fake clock. `setImmediate` and
  // `nextTick` stay real, since `until` and Node's network code need them.
  jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick']});
  const call = api.get(path`/notas`);
  await arrived(RENEW);
  jest.advanceTimersByTime(10000);
  jest.useRealTimers();
  expect(await call).toMatchObject({ok: true});
  expect(server.lines()).toEqual([GET, RENEW, CREATE, GET]);
  release();
});

test('a request sent just before a sign-out still carries the token', async () => {
  server.accept('T1');
  const call = api.delete(path`/regra`);
  // Not awaited before this, so the request must have taken its token at the moment of the call.
  // T1 is the only token the server accepts.
  void session.signOut();
  expect(await call).toMatchObject({ok: true});
});

test('requests refused together share one renewal, whatever client sent them', async () => {
  const release = server.hold('/renew');
  const calls = Array.from({length: 6}, () => BaseApi(server.url).get(path`/notas`));
  // The renewal is held until all six have been sent with T1. A 401 that is handled after the
  // release finds N1 stored and takes it without a renewal of its own.
  await until(() => server.lines().filter(line => line === GET).length === 6);
  await arrived(RENEW);
  release();
  expect((await Promise.all(calls)).map(({ok}) => ok)).toEqual(Array(6).fill(true));
  expect(server.lines().filter(line => line !== GET)).toEqual([RENEW]);
});

test('requests refused together share one refusal of the credentials', async () => {
  server.answer('/renew', [401]);
  server.answer('/create', [401]);
  const release = server.hold('/create');
  const calls = Array.from({length: 3}, () => api.get(path`/notas`));
  await until(() => server.lines().filter(line => line === GET).length === 3);
  await arrived(CREATE);
  release();
  expect((await Promise.all(calls)).map(({status}) => status)).toEqual([401, 401, 401]);
  expect(await stored()).toEqual(CLEARED);

  // A further request after the clearing must not try the refused credentials again or report them
  // a second time.
  await api.get(path`/notas`);
  expect(server.lines().filter(line => line === CREATE)).toHaveLength(1);
  expect(refused).toHaveBeenCalledTimes(1);
});

test('a login that starts while a request is being prepared gets no renewal out of it', async () => {
  const call = api.get(path`/notas`);
  // The call already belongs to the previous session. It is still sent, but its 401 may not touch
  // the tokens of the new one.
  session.raise();
  expect(await call).toMatchObject(FIRST_401);
  expect(server.lines()).toEqual([GET]);
});

test('a refusal that arrives after another renewal takes the newer token', async () => {
  const release = server.hold('/notas');
  const late = api.get(path`/notas`);
  await arrived(GET);
  await session.storeTokens({token: 'T2', refreshToken: 'R2'});
  // Doesn't change the held answer, which was chosen on arrival. The late 401 finds T2 stored
  // instead of the T1 it carried, and so needs no renewal.
  server.accept('T2');
  release();
  expect(await late).toMatchObject({ok: true});
  expect(server.lines()).toEqual([GET, GET]);
});

describe('while the token service keeps a request waiting', () => {
  // With `undefined` the server issues N1, which is dropped because T2 has replaced T1 in the
  // meantime. After the refusal no token is created, for the same reason.
  test.each([
    ['a renewal', undefined],
    ['a refused renewal', [401]],
  ] as const)('%s leaves the pair of a newer sign-in alone, and the request takes it', async (_, renew) => {
    if (renew) server.answer('/renew', renew);
    const release = server.hold('/renew');
    const call = api.get(path`/notas`);
    await arrived(RENEW);
    await session.storeTokens({token: 'T2', refreshToken: 'R2'});
    server.accept('T2');
    release();
    expect(await call).toMatchObject({ok: true});
    expect(server.lines()).toEqual([GET, RENEW, GET]);
    expect(await stored()).toEqual({token: 'T2', idSessao: '7'});
  });

  test.each([
    ['/renew', undefined],
    ['/renew', [401]],
    ['/create', undefined],
    ['/create', [401]],
  ] as const)('a login that starts makes its answer worthless (%s, %j)', async (service, answer) => {
    if (service === '/create') server.answer('/renew', [401]);
    if (answer) server.answer(service, answer);
    const release = server.hold(service);
    const call = api.get(path`/notas`);
    await arrived(`POST ${service}`);
    const sent = server.lines();

    session.raise();
    // Registered for the new session as well, so that a late refusal from the old one would be
    // noticed.
    session.onRefusal(refused);
    release();
    expect(await call).toMatchObject(FIRST_401);
    expect(server.lines()).toEqual(sent);
    expect(await stored()).toEqual(UNTOUCHED);
    expect(refused).not.toHaveBeenCalled();
  });

  // The second call finds a renewal running for T1, not for its own T2. It waits for the end of
  // that one, looks at the stored pair again and then renews with R2.
  test('a newer pair that is refused too gets a renewal of its own', async () => {
    const release = server.hold('/renew');
    const older = api.get(path`/notas`);
    await arrived(RENEW);
    await session.storeTokens({token: 'T2', refreshToken: 'R2'});
    const newer = api.get(path`/notas`);
    await until(() => server.lines().filter(line => line === GET).length === 2);
    release();
    expect(await newer).toMatchObject({ok: true});
    expect(await older).toMatchObject({ok: true});
    expect(server.received.filter(({line}) => line === RENEW).map(({body}) => body)).toEqual([
      '"R1"',
      '"R2"',
    ]);
  });

  test('the next session renews its own token', async () => {
    const release = server.hold('/renew');
    const older = api.get(path`/notas`);
    await arrived(RENEW);
    session.raise();
    await session.storeTokens({token: 'U1', refreshToken: 'UR1'});
    // Replaces the hold with one that is released at once. The older renewal still waits for its
    // own promise, and the new session, having another number, doesn't wait for it.
    server.hold('/renew')();
    expect(await api.get(path`/notas`)).toMatchObject({ok: true});
    expect(await stored()).toMatchObject({token: 'N2'});
    release();
    expect(await older).toMatchObject(FIRST_401);
    expect(await stored()).toMatchObject({token: 'N2'});
  });

  test('the login screen ends the making of a new token', async () => {
    server.answer('/renew', [401]);
    const release = server.hold('/create');
    const call = api.get(path`/notas`);
    await arrived(CREATE);
    // Permission is checked again when the answer arrives, so the C1 already on its way is not
    // stored.
    session.forbidRecreation();
    release();
    expect(await call).toMatchObject(FIRST_401);
    expect(await stored()).toEqual(UNTOUCHED);
  });
});

test('clients without the stored token hand back a 401 at once', async () => {
  const semAuth = BaseApi(server.url, '', '', true);
  const tokenFixo = BaseApi(server.url, 'Bearer', '', false, 'fixo');
  expect(await semAuth.get(path`/notas`)).toMatchObject({status: 401, data: {refusal: 1}});
  expect(await tokenFixo.get(path`/notas`)).toMatchObject({status: 401, data: {refusal: 2}});
  // Two requests in all: neither client renews or repeats, as the stored token isn't theirs.
  expect(server.received.map(({headers}) => headers.authorization)).toEqual([undefined, 'Bearer fixo']);
  expect(await stored()).toEqual(UNTOUCHED);
});
