import {isPage} from './sendRequest';
import type {ApiResponse} from './types';

/**
 * Whether the token service has really refused a request. Firewalls also answer 400 and 403, but with a web page or
 * an empty body, while the token service sends a record with its reason. Only such a refusal may sign the student
 * out.
 */
export const wasRefused = ({status, data}: ApiResponse): boolean =>
  status === 401 || ((status === 400 || status === 403) && typeof data === 'object');

/**
 * Whether the token service has refused the student's stored password, so that the student must be signed out. An
 * answer with status 401 counts unless it is a web page. An answer with status 400 or 403 counts only if it contains
 * an `errorCode`, because other gateways also refuse requests, for reasons that have nothing to do with the password.
 */
export const isPasswordRefused = (answer: ApiResponse): boolean =>
  wasRefused(answer) &&
  (answer.status === 401
    ? !isPage(answer.data)
    : Boolean((answer.data as {errorCode?: unknown} | null)?.errorCode));

/**
 * Whether a login has probably failed because of a wrong password. Besides a real refusal, a status of 500 counts,
 * with which the token service sometimes answers to a wrong password. This is enough to ask the student to check the
 * password, but not to sign a student out.
 */
export const mayBeRefusal = (answer: ApiResponse): boolean =>
  wasRefused(answer) || (answer.status === 500 && !isPage(answer.data));
