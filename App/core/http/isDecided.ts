import type {ApiResponse} from './types';

/** After any other failure the server may have carried out the request all the same. */
export const isDecided = ({ok, status = 0}: ApiResponse) => ok || (status >= 400 && status < 500);
