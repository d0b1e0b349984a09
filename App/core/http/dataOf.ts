/*
 * Gives an answer's data only after a success; a failed answer's body is dropped.
 */
import type {ApiResponse} from './types';

export const dataOf = <T>(answer: ApiResponse<T>): T | undefined => (answer.ok ? answer.data : undefined);
