import {isPage} from './sendRequest';
import type {ApiResponse} from './types';

/**
 * Refusals that don't tell whether the requested data exists: not signed in, not allowed, timeout, too many requests.
 */
const SAYING_NOTHING = [401, 403, 408, 429];

/**
 * Whether the server says that the requested data doesn't exist: with a successful but empty answer, or with a
 * refusal such as a 404. After any other failure nobody knows whether the data exists, and the screen must say that
 * loading has failed. That is also so if a refusal comes with a web page, because such a page is sent by a firewall
 * or during maintenance.
 */
export const saysNone = ({ok, status = 0, data}: ApiResponse): boolean =>
  ok
    ? data === undefined
    : status >= 400 && status < 500 && !SAYING_NOTHING.includes(status) && !isPage(data);
