/*
 * Turns whatever was thrown into a failed answer, wrapping anything but an Error in one.
 */
import type {FailedResponse, Problem} from './types';

export const failedCall = (error: unknown, problem: Problem = 'UNKNOWN_ERROR'): FailedResponse => ({
  ok: false,
  problem,
  originalError: error instanceof Error ? error : new Error(String(error)),
});
