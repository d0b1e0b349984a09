import {isPage} from './sendRequest';
import type {ApiResponse} from './types';

/**
 * Whether the token service has refused a request, as opposed to a failure. Only a refusal may sign the student out.
 * Firewalls also answer 400 and 403, but with a web page or an empty body, while the token service sends a record
 * with its reason.
 */
export const wasRefused = ({status, data}: ApiResponse): boolean =>
  status === 401 || ((status === 400 || status === 403) && typeof data === 'object');

/**
 * Whether the token service has refused the student's password, so that the student must be signed out. Other
 * gateways refuse as well, with pages and messages of their own, but those say nothing about the password.
 */
export const isPasswordRefused = (answer: ApiResponse): boolean =>
  wasRefused(answer) &&
  (answer.status === 401
    ? !isPage(answer.data)
    : Boolean((answer.data as {errorCode?: unknown} | null)?.errorCode));

/**
 * Whether a login was probably refused. The token service sometimes answers 500 to a wrong password. That is enough
 * to tell the student to check the password, but not to sign a student out.
 */
export const mayBeRefusal = (answer: ApiResponse): boolean =>
  wasRefused(answer) || (answer.status === 500 && !isPage(answer.data));
