import type {FailedResponse} from './types';

/** The record of a call that never got an answer. */
export const failedCall = (error: unknown, problem = 'UNKNOWN_ERROR'): FailedResponse => ({
  ok: false,
  problem,
  originalError: error instanceof Error ? error : new Error(String(error)),
});
