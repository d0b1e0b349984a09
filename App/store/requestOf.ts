import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import type {LegacySlice, Operation} from './legacySlice';
import {store} from './store';

/** After "superseded" the caller should stop showing that the request is running, and show no result. */
export type Outcome<State> =
  | {outcome: 'ok'; state: State}
  | {outcome: 'failed'; error: string; answer?: ApiResponse}
  | {outcome: 'superseded'};

type Arguments<Op> = Op extends {input: string; serve: (input: infer Input, ...rest: never[]) => unknown}
  ? [input: Input]
  : [];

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

/** After a failed login the reason is a record with the text in `prettier`. */
function textOf(reason: unknown): string {
  if (typeof reason === 'string') return reason;
  const {prettier, message} = Object(reason) as {prettier?: string; message?: string};
  return prettier ?? message ?? '';
}

/** For saves and downloads, because the store tells only the latest of several simultaneous results. */
export function oneByOne<Arguments extends unknown[], State>(
  request: (...input: Arguments) => Promise<Outcome<State>>,
) {
  let last: {isCurrent: () => boolean; ended: Promise<unknown>} | undefined;

  return (...input: Arguments): Promise<Outcome<State>> => {
    const isCurrent = captureSession();
    // A request that has waited must not be sent in the next student's name.
    const send = () => (isCurrent() ? request(...input) : ({outcome: 'superseded'} as const));
    const ended = last?.isCurrent() ? last.ended.then(send) : request(...input);
    last = {isCurrent, ended};
    return ended;
  };
}
