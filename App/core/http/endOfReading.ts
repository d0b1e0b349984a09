import {session} from '../session/session';
import type {HttpMethod} from './types';

let reading = new AbortController();
session.onRaise(() => {
  reading.abort();
  reading = new AbortController();
});

/** Old GET requests would delay the next sign-in, because a phone opens few connections to one server. */
export const endOfReading = (method: HttpMethod): AbortSignal | undefined =>
  method === 'GET' ? reading.signal : undefined;
