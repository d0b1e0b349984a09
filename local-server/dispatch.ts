/*
 * Takes a request from its arrival to its answer. The first part of the path decides who answers:
 * the control commands, a back end of that name, or else the web page. A request to a back end is
 * matched to a route, recorded, put through a planned fault and then handled, so a test can also
 * see requests that were never answered. Handlers get a `Call`, whose methods look up accounts in
 * the world, and may refuse at any depth by throwing an `Answer`.
 */
import type {IncomingMessage, ServerResponse} from 'node:http';
import {setTimeout as wait} from 'node:timers/promises';
import {whoAsks} from './access.ts';
import type {BackEnd} from './backEnds.ts';
import {answer, Answer, isOpen, type Call} from './call.ts';
import {runControl} from './controlDoor.ts';
import {fieldsOf} from './form.ts';
import {match, type Match} from './router.ts';
import {allowOrigin, send} from './send.ts';
import {webPage} from './webPage.ts';
import type {Received, World} from './world.ts';

export interface Server {
  world: World;
  backEnds: Map<string, BackEnd>;
  webRoot?: string;
}

/**
 * The request after its body has been read to the end, because a stream can be read just once
 * while recording and handling both need the bytes.
 */
interface Incoming {
  verb: string;
  url: URL;
  headers: Record<string, string>;
  bytes: Buffer;
}

/**
 * In characters. The longest intended address has a file name of 255 bytes, each encoded as three characters.
 * The university's session tokens may be longer than those here, so this proves nothing about them.
 */
const LONGEST_ADDRESS = 900;

export async function dispatch(server: Server, request: IncomingMessage, response: ServerResponse) {
  allowOrigin(request, response);
  // A browser's preflight ends here, before anything is recorded, so it neither shows up among the
  // received requests nor uses up a fault.
  if (request.method === 'OPTIONS') return void response.writeHead(204).end();
  const incoming = await read(request);
  // "/control/setClock" splits into "", "control" and "setClock"; the empty text before the first
  // slash is skipped.
  const [, first, ...rest] = incoming.url.pathname.split('/');
  const backEnd = server.backEnds.get(first);
  if (first === 'control') {
    send(request, response, await runControl(server, rest.join('/'), incoming.bytes));
  } else if (backEnd) {
    await answerFrom(server.world, backEnd, incoming, request, response);
  } else {
    send(request, response, await webPage(server.webRoot, incoming.url.pathname));
  }
}

async function answerFrom(
  world: World,
  backEnd: BackEnd,
  incoming: Incoming,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const {verb, url} = incoming;
  // Cuts off the name and the slash before it: for "crm", "/crm/services" becomes "/services", and
  // "/crm" alone becomes "/".
  const pathname = url.pathname.slice(backEnd.name.length + 1) || '/';
  const matches = match(backEnd.routes, verb === 'HEAD' ? 'GET' : verb, pathname, url.searchParams);
  // Several routes can fit one address, such as `deleteRegra` and `deleteContrato`. One with a
  // written handler goes first. Otherwise the first match still gives the record and the fault an
  // endpoint name, although `run` will answer 501.
  const found = matches.find(({route}) => route.name in backEnd.answers) ?? matches[0];
  const received = keep(world, incoming, found?.route.name);

  // Uses the recorded path, with the back end's name and the query, and the verb as sent, so HEAD
  // is not turned into GET here.
  const fault = world.faults.take(verb, received.path, received.endpoint);
  if (fault.delay) await wait(fault.delay);
  if (fault.hold) await world.faults.held();
  // Leaves the connection open without an answer, so that the app runs into its own timeout.
  if (fault.end === 'never') return;
  // After a reset this request belongs to an earlier test, and must not change the data of the next one.
  if (fault.end === 'cut' || !world.received.includes(received)) return void request.socket.destroy();
  // A status from the fault replaces the handler, so the data stays unchanged. Without one the
  // handler runs, even if the answer is then lost or cut in half.
  const result = fault.status
    ? answer(fault.status, fault.body, fault.headers)
    : learn(world, backEnd, incoming, await run(world, backEnd, incoming, found));
  // Set before the answer can get lost, so the record shows what the server did and not what the
  // app heard. A request that ended earlier keeps no status.
  received.status = result.status;
  // By now the handler has made its changes: the app sees a broken connection although its request
  // took effect.
  if (fault.end === 'lost') return void request.socket.destroy();
  send(request, response, result, fault.end === 'half');
}

function learn({news}: World, {name}: BackEnd, {verb, url, headers}: Incoming, result: Answer): Answer {
  // The key holds the token as well as the address, so that one student's answer is not taken for
  // another's at the same address.
  if (verb === 'GET') return news.tell(name, `${headers.authorization} ${url.href}`, result);
  // No answer depends on usage events.
  if (result.status < 300 && !url.pathname.includes('/log-acesso-api-controller/')) news.took(name);
  return result;
}

async function run(world: World, backEnd: BackEnd, incoming: Incoming, found?: Match): Promise<Answer> {
  const {verb, url, headers} = incoming;
  if (url.pathname.length + url.search.length > LONGEST_ADDRESS)
    return complain(414, incoming, 'longer than any address that the app means to send');
  // The handler is missing both if no route fits and if the route has no answer yet.
  const handler = found && backEnd.answers[found.route.name];
  if (!handler) return complain(501, incoming, 'nobody has written this answer yet');
  const owner = whoAsks(backEnd, headers.authorization ?? '', world);
  // `undefined` means that no account stands behind the token. An open handler still runs then,
  // with "" as its owner.
  if (owner === undefined && !isOpen(handler)) return answer(401, {errorCode: 'TOKEN_INVALID'});
  // Open handlers are also excused from the headers that the back end demands. An empty header
  // counts as missing.
  const missing = isOpen(handler) ? undefined : backEnd.headers?.find(name => !headers[name]);
  if (missing) return answer(400, {message: `The header "${missing}" is missing`});
  try {
    const result = await handler(callOf(world, incoming, found, owner));
    // A handler without a return value also ends here, as 200 without a body.
    return result instanceof Answer ? result : answer(200, result);
  } catch (error) {
    // A thrown `Answer` is an intended refusal, such as the 403 of `aluno` or the 400 of `parse`.
    // Other errors are written to the error output with their stack and become a 500.
    if (error instanceof Answer) return error;
    process.stderr.write(`local server: ${verb} ${url.pathname}: ${(error as Error).stack}\n`);
    return answer(500, {message: String(error)});
  }
}

/** For requests that the app should never send. */
function complain(status: number, {verb, url}: Incoming, why: string): Answer {
  const message = `${verb} ${url.pathname}: ${why}`;
  process.stderr.write(`local server: ${status} ${message}\n`);
  return answer(status, {message});
}

function callOf(world: World, incoming: Incoming, {path, params}: Match, owner = ''): Call {
  const {url, headers, bytes} = incoming;
  // Without a login the owner of the token is meant, and failing to find a student is 403. A login
  // that was asked for and does not exist is 404.
  const aluno = (login?: string) => {
    const found = world.alunoByLogin(login ?? owner);
    if (!found) throw answer(login === undefined ? 403 : 404, {message: `"${login ?? owner}" is no student`});
    return found;
  };
  const fields = () => fieldsOf(bytes, headers['content-type']);
  return {
    world,
    owner,
    path,
    params,
    headers,
    bytes,
    origin: url.origin,
    query: url.searchParams,
    // A getter, so that the lookup and its 403 happen only when a handler reads it. A plain
    // property would refuse each request without a student, also to open endpoints. Copying the
    // call with a spread would run it too.
    get aluno() {
      return aluno();
    },
    // Parsed on demand: a body that is no JSON matters only to a handler that reads it.
    body: () => parse(bytes),
    fields,
    // If a name occurs more than once, the last field wins; `fields` keeps them all.
    form: () => Object.fromEntries(fields().map(field => [field.name, field])),
    of: (state, login) => world.of(state, aluno(login)),
    set: (state, value, login) => world.set(state, aluno(login), value),
    shared: state => world.shared(state),
  };
}

/**
 * Throws an `Answer`, which `run` passes on, so a handler need not check for broken JSON itself.
 */
function parse<T>(bytes: Buffer): T {
  try {
    return JSON.parse(bytes.toString());
  } catch {
    throw answer(400, {message: 'The body is no JSON'});
  }
}

/**
 * The chunks are joined before anything decodes them, because a character of several bytes may be
 * split between two. Node gives header names in lower case, so they must be looked up that way. A
 * header with a list of values becomes one text with commas.
 */
async function read(request: IncomingMessage): Promise<Incoming> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return {
    verb: request.method ?? 'GET',
    url: new URL(request.url ?? '/', `http://${request.headers.host}`),
    headers: Object.fromEntries(
      Object.entries(request.headers).map(([name, value]) => [name, String(value)]),
    ),
    bytes: Buffer.concat(chunks),
  };
}

/**
 * Returns the very object that it put into the list. `answerFrom` relies on this twice: it looks
 * for that object after waiting, and later writes the status into it.
 */
function keep(world: World, {verb, url, headers, bytes}: Incoming, endpoint?: string): Received {
  const received = {
    at: world.now(),
    verb,
    path: url.pathname + url.search,
    endpoint,
    headers,
    body: bytes.toString(),
  };
  world.received.push(received);
  return received;
}
