import type {ApiResponse} from '../core/http/types';
import {naSessao} from '../core/session/naSessao';
import type {LegacySlice, Operation} from './legacySlice';
import {store} from './store';

/**
 * How a request ended. "ok" brings the slice's state at that moment, "failed" the text to show, and the server's
 * answer: a clear no is something else than silence. After "superseded" a newer request or another session has taken
 * over: end the busy state, and show nothing.
 */
export type Outcome<State> =
  | {outcome: 'ok'; state: State}
  | {outcome: 'failed'; error: string; answer?: ApiResponse}
  | {outcome: 'superseded'};

type Arguments<Op> = Op extends {input: string; serve: (input: infer Input, ...rest: never[]) => unknown}
  ? [input: Input]
  : [];

/** The function by which screens send one kind of request. It never rejects. */
export function requestOf<
  State extends object,
  Operations extends Record<string, Operation<State>>,
  Name extends keyof Operations & string,
>(slice: LegacySlice<State, Operations>, name: Name) {
  const {error} = slice.operations[name];
  const create = slice.Creators[`${name}Request`];

  return (...input: Arguments<Operations[Name]>): Promise<Outcome<State>> =>
    new Promise(end => {
      const resolve = () => end({outcome: 'ok', state: store.stateOf(slice)});
      const reject = (reason: unknown, answer?: ApiResponse) =>
        end({outcome: 'failed', error: textOf(reason ?? store.stateOf(slice)[error]), answer});
      const action = create(...input, resolve, reject);
      store.dispatch({...action, superseded: () => end({outcome: 'superseded'})});
    });
}

/** A rejection is a text, an error or, after a login, a record with the text to show. */
function textOf(reason: unknown): string {
  if (typeof reason === 'string') return reason;
  const {prettier, message} = Object(reason) as {prettier?: string; message?: string};
  return prettier ?? message ?? '';
}

/**
 * For requests of which none may be superseded, such as saves: each waits until the one before has ended. One
 * that still waits when the session changes is dropped, or it would go out in the next student's name.
 */
export function oneByOne<Arguments extends unknown[], State>(
  request: (...input: Arguments) => Promise<Outcome<State>>,
) {
  let last: {isCurrent: () => boolean; ended: Promise<unknown>} | undefined;

  return (...input: Arguments): Promise<Outcome<State>> => {
    const isCurrent = naSessao();
    const send = () => (isCurrent() ? request(...input) : ({outcome: 'superseded'} as const));
    const ended = last?.isCurrent() ? last.ended.then(send) : request(...input);
    last = {isCurrent, ended};
    return ended;
  };
}
