import type {ApiResponse} from './types';

/**
 * Whether the server has clearly accepted or refused a request. After any other failure the request may nevertheless
 * have arrived, and only its answer got lost.
 */
export const isDecided = ({ok, status = 0}: ApiResponse) => ok || (status >= 400 && status < 500);
