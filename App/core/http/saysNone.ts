import {isPage} from './sendRequest';
import type {ApiResponse} from './types';

/** Refusals that say nothing of what is there: not signed in, not allowed, too slow, too often. */
const SAYING_NOTHING = [401, 403, 408, 429];

/**
 * Whether the server itself says that there is none: with an empty good answer, or by a refusal such as a 404. A fault, a
 * firewall's page or silence say nothing: those are failed loads.
 */
export const saysNone = ({ok, status = 0, data}: ApiResponse): boolean =>
  ok
    ? data === undefined
    : status >= 400 && status < 500 && !SAYING_NOTHING.includes(status) && !isPage(data);
