import type {FailedResponse} from './types';

export const failedCall = (error: unknown, problem = 'UNKNOWN_ERROR'): FailedResponse => ({
  ok: false,
  problem,
  originalError: error instanceof Error ? error : new Error(String(error)),
});
