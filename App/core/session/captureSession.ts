import {session} from './session';

/** Call it before an `await`. If the session is no longer current afterwards, write, show and open nothing. */
export function captureSession(): () => boolean {
  const number = session.number();
  return () => session.isCurrent(number);
}
