import type {ApiResponse} from './types';

/** The server has decided. After any other failure what was sent may stand, and only the answer got lost. */
export const isDecidido = ({ok, status = 0}: ApiResponse) => ok || (status >= 400 && status < 500);
