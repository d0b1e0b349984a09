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

/** Each is a POST to /control/{name} with its arguments as a JSON list. */
export const commands = ({world, backEnds}: Running) => ({
  /** `target` is the name of an endpoint or a part of its path, such as "POST /token/renew". */
  fault: (target: string, fault: Fault) => world.faults.add(known(target, backEnds), fault),
  /** Ends every `hold`, also of faults that no request has met yet. */
  release: () => world.faults.release(),
  clearFaults: () => world.faults.clear(),
  /**
   * `kind` is the back end that issued the tokens. Those of "kestraboni" and "crm" belong to no account, so
   * they end only without `cdUsuario`.
   */
  expireTokens: (cdUsuario?: string, kind?: string) => {
    if (kind && !backEnds.has(kind)) throw new Error(`No back end is called "${kind}"`);
    if (cdUsuario) alunoOf(world, cdUsuario);
    const ended = world.tokens.expire(cdUsuario, kind);
    if (cdUsuario && !ended) throw new Error(`"${cdUsuario}" has no tokens of "${kind ?? 'main'}"`);
  },
  expireRefreshTokens: (cdUsuario?: string) => world.tokens.expireRefresh(cdUsuario),
  /** The clock runs on from `now`. With null it shows the real time again. */
  setClock: (now: string | null) => {
    const time = now === null ? null : Date.parse(now);
    if (Number.isNaN(time)) throw new Error(`"${now}" is no time`);
    world.setClock(time);
  },
  /** `name` is a state, such as "cobrancas". `cdUsuario` is "" if all accounts share it. */
  get: (cdUsuario: string, name: string): unknown => read(world, cdUsuario, name),
  set: (cdUsuario: string, name: string, value: unknown) => {
    const state = stateOf(name);
    if ('makeShared' in state) world.setShared(state, value);
    else world.set(state, alunoOf(world, cdUsuario), value);
  },
  change: (cdUsuario: string, name: string, entries: object) => {
    Object.assign(read(world, cdUsuario, name) as object, entries);
  },
  add: (cdUsuario: string, name: string, ...items: unknown[]) => {
    (read(world, cdUsuario, name) as unknown[]).push(...items);
  },
  received: (target = '/'): Received[] => {
    const wanted = known(target, backEnds);
    return world.received.filter(({verb, path, endpoint}) => hits(wanted, verb, path, endpoint));
  },
  reset: () => world.reset(),
});

export type Commands = ReturnType<typeof commands>;

/** After these commands no back end repeats outdated answers, so that a test sees its change at once. */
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

/** Throws if `target` is misspelt: a test that no request was sent would otherwise always pass. */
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
