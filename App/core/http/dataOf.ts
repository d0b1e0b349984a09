import type {ApiResponse} from './types';

/** What a good answer brought; nothing when the call has failed. */
export const dataOf = <T>(answer: ApiResponse<T>): T | undefined => (answer.ok ? answer.data : undefined);
