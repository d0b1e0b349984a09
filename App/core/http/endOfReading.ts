import {session} from '../session/session';
import type {HttpMethod} from './types';

let reading = new AbortController();
session.onRaise(() => {
  reading.abort();
  reading = new AbortController();
});

/**
 * Gives the signal that aborts a GET request when the session changes. Nobody needs the answer any more, and waiting
 * for it would delay the next sign-in, because a phone opens only a few connections to one server. Requests that save
 * something get no signal and aren't aborted.
 */
export const endOfReading = (method: HttpMethod): AbortSignal | undefined =>
  method === 'GET' ? reading.signal : undefined;
