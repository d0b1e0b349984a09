import {isPage} from './sendRequest';
import type {ApiResponse} from './types';

/** Firewalls also answer 400 and 403, but with a web page or an empty body instead of a record. */
export const wasRefused = ({status, data}: ApiResponse): boolean =>
  status === 401 || ((status === 400 || status === 403) && typeof data === 'object');

/** Gateways also answer 400 and 403 for reasons other than the password, but without an `errorCode`. */
export const isPasswordRefused = (answer: ApiResponse): boolean =>
  wasRefused(answer) &&
  (answer.status === 401
    ? !isPage(answer.data)
    : Boolean((answer.data as {errorCode?: unknown} | null)?.errorCode));

/** The token service sometimes answers 500 to a wrong password. That isn't enough to sign a student out. */
export const mayBeRefusal = (answer: ApiResponse): boolean =>
  wasRefused(answer) || (answer.status === 500 && !isPage(answer.data));
