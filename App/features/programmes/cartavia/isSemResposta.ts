import type {ApiResponse} from '../../../core/http/types';

/**
 * Nothing could be learnt: the line was down, a page came in the place of the answer, or a gateway reached no server
 * (502 to 504). Any other error status is an answer; by one the server says that there is no period, or no choice yet.
 */
export const isSemResposta = ({ok, status = 0}: ApiResponse): boolean =>
  !ok && (status < 300 || (status >= 502 && status <= 504));
