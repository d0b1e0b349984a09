import {isPage} from './sendRequest';
import type {ApiResponse} from './types';

const SAYING_NOTHING = [401, 403, 408, 429];

/** A refusal with a web page doesn't count, because it comes from a firewall or during maintenance. */
export const saysNone = ({ok, status = 0, data}: ApiResponse): boolean =>
  ok
    ? data === undefined
    : status >= 400 && status < 500 && !SAYING_NOTHING.includes(status) && !isPage(data);
