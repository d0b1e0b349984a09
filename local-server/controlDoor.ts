import type {BackEnd} from './backEnds.ts';
import {answer, type Answer} from './call.ts';
import {hits, type Fault} from './faults.ts';
import {canHold, type Route} from './router.ts';
import {stateOf} from './state.ts';
import type {Received, World} from './world.ts';

interface Running {
  world: World;
  backEnds: Map<string, BackEnd>;
}

/**
 * The commands with which tests change and inspect the running server. Each one is a POST to /control/{name} with its
 * arguments as a JSON list.
 */
export const commands = ({world, backEnds}: Running) => ({
  /**
   * Makes the next answers to a request fail or wait, as `fault` says. `target` is the name of an endpoint or a part
   * of its path, such as "POST /token/renew".
   */
  fault: (target: string, fault: Fault) => world.faults.add(known(target, backEnds), fault),
  /**
   * Lets all requests continue that wait because of a fault with `hold: true`. Faults of this kind that no request
   * has met yet lose their `hold`, so they make no request wait any more.
   */
  release: () => world.faults.release(),
  clearFaults: () => world.faults.clear(),
  /**
   * Ends the session tokens of one account, or of all accounts if `cdUsuario` is missing. `kind` is the name of the
   * back end that created the tokens, by default "main".
   */
  expireTokens: (cdUsuario?: string, kind?: string) => {
    if (kind && !backEnds.has(kind)) throw new Error(`No back end is called "${kind}"`);
    if (cdUsuario) alunoOf(world, cdUsuario);
    const ended = world.tokens.expire(cdUsuario, kind);
    if (cdUsuario && !ended) throw new Error(`"${cdUsuario}" has no tokens of "${kind ?? 'main'}"`);
  },
  expireRefreshTokens: (cdUsuario?: string) => world.tokens.expireRefresh(cdUsuario),
  /** Sets the server's clock, which runs on from this time. With `null` it shows the real time again. */
  setClock: (now: string | null) => {
    const time = now === null ? null : Date.parse(now);
    if (Number.isNaN(time)) throw new Error(`"${now}" is no time`);
    world.setClock(time);
  },
  /**
   * Reads a state (data that the server keeps under a name, such as "cobrancas"). `cdUsuario` names the account, and
   * is "" for a state that all accounts share.
   */
  get: (cdUsuario: string, name: string): unknown => read(world, cdUsuario, name),
  set: (cdUsuario: string, name: string, value: unknown) => {
    const state = stateOf(name);
    if ('makeShared' in state) world.setShared(state, value);
    else world.set(state, alunoOf(world, cdUsuario), value);
  },
  /**
   * Changes some entries of a state that is an object, and keeps its other entries. For example, `change('',
   * 'servicos', {BANNER: false})` changes only the entry `BANNER` of the state "servicos".
   */
  change: (cdUsuario: string, name: string, entries: object) => {
    Object.assign(read(world, cdUsuario, name) as object, entries);
  },
  /** Appends items to a state that is a list, for example `add('123456-7', 'regras', regra)`. */
  add: (cdUsuario: string, name: string, ...items: unknown[]) => {
    (read(world, cdUsuario, name) as unknown[]).push(...items);
  },
  /**
   * Lists the requests that the server has received, oldest first. With `target` it lists only the requests to this
   * endpoint or path.
   */
  received: (target = '/'): Received[] => {
    const wanted = known(target, backEnds);
    return world.received.filter(({verb, path, endpoint}) => hits(wanted, verb, path, endpoint));
  },
  /**
   * Restores the data of a freshly started server and signs everybody out. Only the counter for new ids isn't reset.
   */
  reset: () => world.reset(),
});

export type Commands = ReturnType<typeof commands>;

/**
 * The commands that change data. The server simulates that the university's systems learn of a change only after two
 * seconds, and answer with the earlier data until then. After these commands it doesn't, so that a test sees its
 * change at once.
 */
const CHANGES = new Set(['set', 'change', 'add', 'setClock']);

export async function runControl(server: Running, name: string, bytes: Buffer): Promise<Answer> {
  const all = commands(server);
  if (!Object.hasOwn(all, name)) return answer(404, {message: `Commands: ${Object.keys(all).join(', ')}`});
  try {
    const command = all[name as keyof Commands] as (...args: unknown[]) => unknown;
    const result = await command(...JSON.parse(bytes.toString() || '[]'));
    if (CHANGES.has(name)) server.world.news.forget();
    return answer(200, result ?? null);
  } catch (error) {
    return answer(400, {message: (error as Error).message});
  }
}

/**
 * Throws if no endpoint has this name or path. Otherwise nobody would notice a misspelt target: a fault would never
 * apply, and a test that checks that no request was sent would always pass.
 */
function known(target: string, backEnds: Running['backEnds']): string {
  const [path, verb] = target.split(' ').reverse();
  const isServed = [...backEnds.values()].some(({name, routes}) =>
    routes.some(route =>
      target.includes('/') ? canServe(route, verb) && canHold(name, route, path) : route.name === target,
    ),
  );
  if (target !== '/' && !isServed) throw new Error(`No endpoint is called "${target}" or answers there`);
  return target;
}

const canServe = ({verb}: Route, asked = verb) => verb === (asked === 'HEAD' ? 'GET' : asked);

function read(world: World, cdUsuario: string, name: string): unknown {
  const state = stateOf(name);
  return 'makeShared' in state ? world.shared(state) : world.of(state, alunoOf(world, cdUsuario));
}

function alunoOf(world: World, cdUsuario: string) {
  const aluno = world.aluno(cdUsuario);
  if (!aluno) throw new Error(`Nobody has the account "${cdUsuario}"`);
  return aluno;
}
