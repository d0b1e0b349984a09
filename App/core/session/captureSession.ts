import {session} from './session';

/**
 * Remembers the current session. Call this before an `await`. The function it returns tells afterwards whether the
 * session is still the same. If it isn't, another student may be signed in, and the late answer must not be stored,
 * shown or used to open a screen.
 */
export function captureSession(): () => boolean {
  const number = session.number();
  return () => session.isCurrent(number);
}
