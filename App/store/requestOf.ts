import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import type {LegacySlice, Operation} from './legacySlice';
import {store} from './store';

/**
 * How a request ended:
 *
 * 1. "ok": `state` is the slice's state at that moment.
 * 2. "failed": `error` is the text to show. `answer` is the server's answer, with which the caller can tell a refusal
 *    from a timeout.
 * 3. "superseded": the result is no longer wanted, because a newer request was sent or the session has changed. The
 *    caller should stop showing that the request is running, and show no result.
 */
export type Outcome<State> =
  | {outcome: 'ok'; state: State}
  | {outcome: 'failed'; error: string; answer?: ApiResponse}
  | {outcome: 'superseded'};

type Arguments<Op> = Op extends {input: string; serve: (input: infer Input, ...rest: never[]) => unknown}
  ? [input: Input]
  : [];

/** Creates the function with which screens send one kind of request. It never rejects. */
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

/**
 * Finds the text that tells the student why the request failed. `reason` can be a text, an error, or, after a failed
 * login, a record with the text in `prettier`.
 */
function textOf(reason: unknown): string {
  if (typeof reason === 'string') return reason;
  const {prettier, message} = Object(reason) as {prettier?: string; message?: string};
  return prettier ?? message ?? '';
}

/**
 * Sends requests one after the other: each one waits until the one before it has ended. If several requests of one
 * kind run at the same time, the store tells only the result of the latest. So use this for saves and other requests
 * of which every result matters.
 *
 * Requests that are still waiting when the session changes are never sent. Otherwise they would be sent in the next
 * student's name.
 */
export function oneByOne<Arguments extends unknown[], State>(
  request: (...input: Arguments) => Promise<Outcome<State>>,
) {
  let last: {isCurrent: () => boolean; ended: Promise<unknown>} | undefined;

  return (...input: Arguments): Promise<Outcome<State>> => {
    const isCurrent = captureSession();
    const send = () => (isCurrent() ? request(...input) : ({outcome: 'superseded'} as const));
    const ended = last?.isCurrent() ? last.ended.then(send) : request(...input);
    last = {isCurrent, ended};
    return ended;
  };
}
