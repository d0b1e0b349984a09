import {session} from '../session/session';
import type {HttpMethod} from './types';

let reading = new AbortController();
session.onRaise(() => {
  reading.abort();
  reading = new AbortController();
});

/**
 * Aborts running GET requests when the session changes. Nobody needs their answers any more, and they would delay the
 * next sign-in, because a phone opens only a few connections to one server. Requests that save something aren't
 * aborted.
 */
export const endOfReading = (method: HttpMethod): AbortSignal | undefined =>
  method === 'GET' ? reading.signal : undefined;
