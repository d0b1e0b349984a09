/*
 * Builds the `serve` function of an operation from a plain server call: it awaits the answer,
 * drops it if it is outdated, then tells both slice and caller.
 */
import {type LoadAnswer, settle} from '@/core/basics/settle';
import type {Serving} from './legacySlice';

interface ServerCall<Input> {
  call: (input: Input) => Promise<LoadAnswer<unknown>>;
  needsBody?: boolean;
  failure: string;
  failureFor: 'slice' | 'caller' | 'both';
  /** Also passes an error that `call` throws on to the caller, in place of `failure`. */
  callerFirst?: boolean;
}

export const callServer =
  <Input = undefined>({call, needsBody, failure, failureFor, callerFirst}: ServerCall<Input>) =>
  async (input: Input, {isCurrent, succeed, fail, resolve, reject}: Serving): Promise<void> => {
    const answer = await (callerFirst ? call(input) : settle(() => call(input)));
    const {ok, data} = answer;
    if (!isCurrent()) return;
    if (ok && !(needsBody && (data === null || data === undefined))) {
      // The slice changes first, because the resolve of requestOf reads the state.
      succeed(data);
      resolve();
      return;
    }
    const tellCaller = () => reject(failureFor === 'slice' ? undefined : failure, answer);
    if (callerFirst) tellCaller();
    fail(failureFor === 'caller' ? undefined : failure);
    // With failureFor 'slice' the caller gets no reason, and requestOf then reads the text that
    // `fail` has just stored.
    if (!callerFirst) tellCaller();
  };
