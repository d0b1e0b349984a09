/*
 * Plays an API that accepts only known tokens, together with the service that issues them. Each
 * request is read, recorded and given its answer, which is then kept back while its path is held.
 * Scripted answers go before the usual ones, and paths are written without query and service
 * prefix.
 */
import {createServer, type IncomingMessage} from 'node:http';
import type {AddressInfo} from 'node:net';

/** "cut" closes the connection without an answer. */
export type FakeAnswer = readonly [status: number, body?: unknown] | 'cut';

export interface ReceivedRequest {
  /** Method, path and query. */
  line: string;
  headers: IncomingMessage['headers'];
  body: string;
}

const TOKEN_SERVICE = '/auth-api-controller/auth/token';

/** The tokens of "/create" are called "C1", "C2" and so on, those of "/renew" "N1", "N2" and so on. */
export async function startTokenServer() {
  const received: ReceivedRequest[] = [];
  const valid = new Set<string>();
  const scripts = new Map<string, FakeAnswer[]>();
  const holds = new Map<string, Promise<void>>();
  let refusals = 0;

  const issue = (kind: string): FakeAnswer => {
    // Counts all requests of that kind, including those with a scripted answer: after a scripted
    // 401, the next renewal gives N2.
    const token = `${kind}${received.filter(({line}) => line.includes(kind === 'N' ? '/renew' : '/create')).length}`;
    valid.add(token);
    return [200, {token, refreshToken: `${token}-refresh`}];
  };
  const answerTo = (path: string, authorization = ''): FakeAnswer => {
    const script = scripts.get(path);
    if (script) return script.length > 1 ? script.shift()! : script[0];
    if (path === '/renew') return issue('N');
    if (path === '/create') return issue('C');
    // Takes the last word, so "Norvel C1" and "C1" both stand for C1.
    if (valid.has(authorization.split(' ').pop() ?? '')) return [200, {ok: true}];
    refusals += 1;
    return [401, {refusal: refusals}];
  };

  const server = createServer(async (request, response) => {
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    const path = (request.url ?? '').split('?')[0].replace(TOKEN_SERVICE, '');
    received.push({
      line: `${request.method} ${(request.url ?? '').replace(TOKEN_SERVICE, '')}`,
      headers: request.headers,
      body: Buffer.concat(chunks).toString(),
    });
    // Chosen before the wait, so a token accepted during a hold doesn't change it.
    const answer = answerTo(path, request.headers.authorization);
    await holds.get(path);
    if (answer === 'cut') return void request.socket.destroy();
    const [status, body] = answer;
    response.writeHead(status, {'content-type': 'application/json'});
    response.end(body === undefined ? '' : JSON.stringify(body));
  });
  // Port 0 lets the system pick a free one, so several servers can run side by side.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    received,
    lines: () => received.map(({line}) => line),
    accept: (token: string) => void valid.add(token),
    /** The last answer is repeated. */
    answer: (path: string, ...answers: FakeAnswer[]) => void scripts.set(path, answers),
    /** Delays the answers until the returned function is called. */
    hold(path: string): () => void {
      let release = () => undefined as void;
      // The promise runs its function at once, so `release` is already the real one when it is
      // returned.
      holds.set(path, new Promise(resolve => (release = resolve)));
      return release;
    },
    reset() {
      // Emptied in place, because the tests hold this same array.
      received.length = 0;
      refusals = 0;
      valid.clear();
      scripts.clear();
      holds.clear();
    },
    close: () => new Promise(resolve => server.close(resolve)),
  };
}
