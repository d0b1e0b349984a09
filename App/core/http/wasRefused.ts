import {isPage} from './sendRequest';
import type {ApiResponse} from './types';

/**
 * Tells a refused token request from one that failed: only a refusal may cost anybody the login. Firewalls answer 400
 * and 403 too, with a page or nothing; the token service gives a reason.
 */
export const wasRefused = ({status, data}: ApiResponse): boolean =>
  status === 401 || ((status === 400 || status === 403) && typeof data === 'object');

/**
 * Whether the session of a student who is signed in ends with this. Gateways refuse with pages and messages of their
 * own, which say nothing about the password.
 */
export const isPasswordRefused = (answer: ApiResponse): boolean =>
  wasRefused(answer) &&
  (answer.status === 401
    ? !isPage(answer.data)
    : Boolean((answer.data as {errorCode?: unknown} | null)?.errorCode));

/** The token service also answers 500 to a login that it refuses: enough to name the password, not to end the login. */
export const mayBeRefusal = (answer: ApiResponse): boolean =>
  wasRefused(answer) || (answer.status === 500 && !isPage(answer.data));
