import type {ApiResponse} from './types';

/**
 * Whether the server itself refuses because there is none, as with a 404. A fault, a firewall's page or silence say
 * nothing: those are failed loads.
 */
export const saysNone = ({ok, status = 0, data}: ApiResponse): boolean =>
  !ok && status >= 400 && status < 500 && !(typeof data === 'string' && data.includes('<'));
