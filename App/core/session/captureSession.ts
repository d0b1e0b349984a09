import {session} from './session';

/** Call it before an `await`. If the returned function then gives false, write, show and open nothing. */
export function captureSession(): () => boolean {
  const number = session.number();
  return () => session.isCurrent(number);
}
