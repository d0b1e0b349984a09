import type {ApiResponse} from '../../core/http/types';

/**
 * Tells from the answer to "who is stored?" that nobody is. No answer and a server's error don't: what is there would
 * be typed in again, over the old record or beside it.
 */
export const nadaGuardado = ({ok, status = 0, data}: ApiResponse): boolean =>
  ok ? data === undefined : status >= 400 && status < 500;
