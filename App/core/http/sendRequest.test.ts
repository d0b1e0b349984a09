/*
 * Sends real requests to a small server on the same machine and checks the record that
 * `sendRequest` makes of each answer or failure. A test sets `answer` before it sends, and the
 * server calls whatever is set when the request comes in. `requests` collects what has reached the
 * server, which also shows when nothing was sent.
 */
import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {Platform} from 'react-native';

import {path, raw} from './path';
import {sendRequest} from './sendRequest';
import type {HttpRequest} from './types';

const PIECE = Buffer.alloc(1024, 'a');
const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

let requests: IncomingMessage[] = [];
let answer: (response: ServerResponse, request: IncomingMessage) => unknown;
const server = createServer((request, response) => {
  requests.push(request);
  void answer(response, request);
});
let url = '';

beforeAll(async () => {
  // Port 0 lets the system choose a free one, so `url` is known only once the server listens.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
beforeEach(() => {
  requests = [];
  answer = response => response.end();
});
afterAll(() => {
  // Some tests leave answers open for good, and `close` alone would wait for those connections.
  server.closeAllConnections();
  server.close();
});

// JSON is unpacked, while other text stays as it is. The bank slip's 44 digits also stay text,
// because a number is exact only up to about 16 digits and would change the rest.
test.each([
  ['a record', '{"a":1}', {a: 1}],
  ['the address of a file', 'https://arquivos/a.pdf?x=1', 'https://arquivos/a.pdf?x=1'],
  ['a text in quotation marks', '"colaborador"', 'colaborador'],
  ['a number', '25.0', 25],
  [
    'the line of a bank slip',
    '34191790010104351004791020150008291070026000',
    '34191790010104351004791020150008291070026000',
  ],
  ['nothing', '', undefined],
])('an answer that is %s', async (_, body, data) => {
  answer = response => response.end(body);
  expect(await sendRequest({method: 'GET', address: raw(url)})).toMatchObject({
    ok: true,
    status: 200,
    problem: null,
    data,
  });
});

test('a page in the place of an answer is a failure, unless the endpoint answers with one', async () => {
  // The status is 200 and a line break comes before the page, so neither the status nor the very
  // first character gives it away.
  answer = response => response.end('\n<!DOCTYPE html><html>Em manutenção</html>');
  expect(await sendRequest({method: 'GET', address: raw(url)})).toMatchObject({
    ok: false,
    status: 200,
    problem: 'UNEXPECTED_ANSWER',
  });
  const page = await sendRequest({method: 'GET', address: raw(url), responseType: 'page'});
  expect(page).toMatchObject({ok: true, data: expect.stringContaining('Em manutenção')});
});

test('a failure is a record without the request in it', async () => {
  answer = response =>
    response.writeHead(500, {'Content-Type': 'application/json'}).end('{"message":"quebrou"}');
  const failed = await sendRequest({method: 'POST', address: raw(url), body: {password: 'segredo'}});
  expect(failed).toMatchObject({ok: false, status: 500, problem: 'SERVER_ERROR', data: {message: 'quebrou'}});
  // Spreading copies the error's own fields into a plain object, so a `toJSON` of its class can't
  // leave out one that holds the password.
  expect(JSON.stringify({...failed, error: {...failed.originalError}})).not.toContain('segredo');

  answer = (_, request) => request.socket.destroy();
  const cut = await sendRequest({method: 'GET', address: raw(url)});
  expect(cut).toMatchObject({ok: false, originalError: expect.any(Error)});
  expect(cut.status).toBeUndefined();
});

test('silence ends in a time-out', async () => {
  answer = () => undefined;
  const answered = await sendRequest({method: 'GET', address: raw(url), timeout: 50});
  expect(answered).toMatchObject({ok: false, problem: 'TIMEOUT_ERROR'});
  expect(answered.status).toBeUndefined();
});

test.each<[string, Pick<HttpRequest, 'timeout' | 'silence' | 'responseType'>]>([
  ['a file', {timeout: 2000, responseType: 'arraybuffer'}],
  ['what the student waits for', {silence: 2000}],
])('%s may take longer than the time-out, as long as the line is not silent', async (_, config) => {
  answer = async response => {
    // Twelve pieces with 200 ms after each take about 2400 ms, more than the limit of 2000, but no
    // gap comes near it.
    for (let piece = 0; piece < 12; piece += 1) {
      response.write(PIECE);
      await wait(200);
    }
    response.end();
  };
  const request = {method: 'GET', address: raw(url), ...config} as const;
  expect(await sendRequest(request)).toMatchObject({ok: true});

  // One piece and then silence: data that has already arrived doesn't lift the limit.
  answer = response => response.write(PIECE);
  expect(await sendRequest(request)).toMatchObject({ok: false, problem: 'TIMEOUT_ERROR'});
});

test('a refused address is not requested', async () => {
  expect(await sendRequest({method: 'GET', baseURL: url, address: path`/x/${'..'}`})).toMatchObject({
    ok: false,
  });
  // `ok: false` alone could also come from a request that failed on its way, so the empty list is
  // what proves that none was made.
  expect(requests).toEqual([]);
});

test('"Connection" is left to the browser', async () => {
  const request = {
    method: 'GET',
    address: raw(url),
    headers: {Connection: 'close', origem: 'Norvel'},
  } as const;
  await sendRequest(request);
  // Browsers don't let scripts set this header, so on the web it has to be dropped. Node then
  // sends its own 'keep-alive', while `origem` still goes through.
  jest.replaceProperty(Platform, 'OS', 'web');
  await sendRequest(request);
  jest.restoreAllMocks();
  expect(requests.map(({headers}) => [headers.connection, headers.origem])).toEqual([
    ['close', 'Norvel'],
    ['keep-alive', 'Norvel'],
  ]);
});
