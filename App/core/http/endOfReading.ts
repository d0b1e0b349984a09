import {session} from '../session/session';
import type {HttpMethod} from './types';

let reading = new AbortController();
session.onRaise(() => {
  reading.abort();
  reading = new AbortController();
});

/**
 * Nobody waits for what a student's screens were reading once he has signed out, and a phone keeps only a few lines to
 * a server: unanswered ones would hold up the next sign-in. What was sent to be kept goes on.
 */
export const endOfReading = (method: HttpMethod): AbortSignal | undefined =>
  method === 'GET' ? reading.signal : undefined;
