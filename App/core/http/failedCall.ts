import type {FailedResponse} from './types';

/** The failed answer of a request that never reached a server or got no answer. */
export const failedCall = (error: unknown, problem = 'UNKNOWN_ERROR'): FailedResponse => ({
  ok: false,
  problem,
  originalError: error instanceof Error ? error : new Error(String(error)),
});
