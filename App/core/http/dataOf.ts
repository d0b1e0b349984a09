import type {ApiResponse} from './types';

/** The data of a successful answer, or undefined if the request has failed. */
export const dataOf = <T>(answer: ApiResponse<T>): T | undefined => (answer.ok ? answer.data : undefined);
