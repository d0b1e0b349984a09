import {type LoadAnswer, settle} from '@/core/basics/settle';
import type {Serving} from './legacySlice';

interface ServerCall<Input> {
  call: (input: Input) => Promise<LoadAnswer<unknown>>;
  /** Treats a successful answer without data as a failure. */
  needsBody?: boolean;
  /**
   * The error text. `failureFor` tells who gets it: the slice (the part of the store for this kind of data), the
   * caller of the request, or both.
   */
  failure: string;
  failureFor: 'slice' | 'caller' | 'both';
  /**
   * Has two effects:
   *
   * 1. After a failure the caller is told first, and only then does the state of the slice show the failure.
   * 2. If `call` throws an error, the caller gets that error in place of `failure`.
   */
  callerFirst?: boolean;
}

/** Creates the function that handles one kind of request by calling a server's endpoint. */
export const callServer =
  <Input = undefined>({call, needsBody, failure, failureFor, callerFirst}: ServerCall<Input>) =>
  async (input: Input, {isCurrent, succeed, fail, resolve, reject}: Serving): Promise<void> => {
    const answer = await (callerFirst ? call(input) : settle(() => call(input)));
    const {ok, data} = answer;
    if (!isCurrent()) return;
    if (ok && !(needsBody && (data === null || data === undefined))) {
      succeed(data);
      resolve();
      return;
    }
    const tellCaller = () => reject(failureFor === 'slice' ? undefined : failure, answer);
    if (callerFirst) tellCaller();
    fail(failureFor === 'caller' ? undefined : failure);
    if (!callerFirst) tellCaller();
  };
