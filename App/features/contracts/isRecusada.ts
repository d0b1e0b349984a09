import type {ApiResponse} from '../../core/http/types';

/** Only a refusal tells that nothing was done. After any other failure, a page of a firewall say, nobody knows. */
export const isRecusada = ({ok, status = 0}: ApiResponse): boolean => !ok && status >= 400 && status < 500;
