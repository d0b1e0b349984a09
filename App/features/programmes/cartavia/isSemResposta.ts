import type {ApiResponse} from '../../../core/http/types';

/**
 * Nothing could be learnt: the line was down, or a page came in the place of the answer. An error status is an answer;
 * by one the server says that there is no period, or no choice yet.
 */
export const isSemResposta = ({ok, status = 200}: ApiResponse): boolean => !ok && status < 300;
