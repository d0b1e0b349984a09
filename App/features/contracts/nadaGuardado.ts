import type {ApiResponse} from '../../core/http/types';

/** Refusals that say nothing of the record: not signed in, not allowed, too slow, too often. */
const SEM_RESPOSTA = [401, 403, 408, 429];

/**
 * Tells from the answer to "who is stored?" that nobody is. No answer and a server's error don't: what is there would
 * be typed in again, over the old record or beside it.
 */
export const nadaGuardado = ({ok, status = 0, data}: ApiResponse): boolean =>
  ok ? data === undefined : status >= 400 && status < 500 && !SEM_RESPOSTA.includes(status);
