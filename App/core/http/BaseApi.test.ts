/*
 * Runs `BaseApi` against a fake token server and checks what arrives there: headers, verbs,
 * queries and whether a request was sent at all. Before each test the server is reset to answer
 * `/x` with 200, and a token pair is stored. Spies stand in for the tracing and for a failing
 * storage, and are restored after each test.
 */
import {keyValue} from '../platform/storage/keyValue';
import {traces} from '../platform/services/traces';
import {session} from '../session/session';
import {BaseApi} from './BaseApi';
import {path} from './path';
import {startTokenServer} from './tokenServer.fake';

// {"sub": "123456-7", "exp": 1767225600}
const JWT = 'e30.eyJzdWIiOiIxMjM0NTYtNyIsImV4cCI6MTc2NzIyNTYwMH0.x';

let server: Awaited<ReturnType<typeof startTokenServer>>;
beforeAll(async () => {
  server = await startTokenServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  server.reset();
  server.answer('/x', [200, {}]);
  await session.storeTokens({token: JWT, refreshToken: 'R1'});
});
afterEach(() => jest.restoreAllMocks());

const sendAnd = async (api: ReturnType<typeof BaseApi>) => {
  await api.post(path`/x`, {a: 1}, {headers: {origem: 'Norvel'}});
  return server.received[0].headers;
};

test('a request carries the stored token, the fixed headers and those of its call', async () => {
  expect(await sendAnd(BaseApi(server.url, 'Norvel'))).toMatchObject({
    authorization: `Norvel ${JWT}`,
    'cache-control': 'no-cache',
    connection: 'close',
    'content-type': 'application/json',
    origem: 'Norvel',
  });
});

test('a stored token of blanks is none', async () => {
  // Written straight to the storage, past `storeTokens`, because the request takes its token from
  // there. The trimmed value is empty, so no header is set.
  await keyValue.set('token', '  ');
  expect(await sendAnd(BaseApi(server.url))).not.toHaveProperty('authorization');
});

test('each operation has its verb, and its parameters become the query', async () => {
  const api = BaseApi(server.url);
  // An undefined parameter is left out, and `&` becomes `%26`, so that it can't begin a second
  // parameter.
  await api.get(path`/x`, {nome: 'a&b', vazio: undefined});
  await api.delete(path`/x`, {id: 7});
  await api.put(path`/x`, {a: 1});
  await api.getFile(path`/x`);
  expect(server.lines()).toEqual(['GET /x?nome=a%26b', 'DELETE /x?id=7', 'PUT /x', 'GET /x?redirect=false']);
  expect(server.received[3].headers.accept).toBe('application/octet-stream');
});

test('a request is measured with its user, and a failing measurement does not touch it', async () => {
  const trace = {attribute: jest.fn(), stop: jest.fn()};
  const start = jest.spyOn(traces, 'start').mockReturnValue(trace);
  await BaseApi(server.url).get(path`/x`);
  expect(start).toHaveBeenCalledWith(`${server.url}/x`, 'GET');
  // Both values come from the payload of `JWT`: `sub` is passed on as `cdUsuario`, and the number
  // in `exp` arrives as a string.
  expect(trace.attribute.mock.calls).toEqual([
    ['cdUsuario', '123456-7'],
    ['exp', '1767225600'],
  ]);
  expect(trace.stop).toHaveBeenCalledWith(200, 'application/json');

  // This token has no payload to take the attributes from, yet the request must succeed.
  await keyValue.set('token', 'illegible');
  expect(await BaseApi(server.url).get(path`/x`)).toMatchObject({ok: true});

  // Drops the calls recorded above, so that the last check covers just the two clients below, one
  // without authorization and one with a fixed token.
  start.mockClear();
  await BaseApi(server.url, '', '', true).get(path`/x`);
  await BaseApi(server.url, '', '', false, 'fixo').get(path`/x`);
  expect(start).not.toHaveBeenCalled();
});

test('a storage that fails is a failed call, not an exception', async () => {
  // The token can't be read, so the call ends before a request goes out, and the server must have
  // received nothing.
  jest.spyOn(keyValue, 'multiGet').mockRejectedValue(new Error('disk'));
  const answer = await BaseApi(server.url).get(path`/x`);
  expect(answer).toMatchObject({ok: false, problem: 'UNKNOWN_ERROR', originalError: new Error('disk')});
  expect(server.received).toEqual([]);
});
