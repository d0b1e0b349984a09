import {pause} from '../basics/pause';
import {captureSession} from '../session/captureSession';

/**
 * How long it usually takes, in milliseconds, until all of the university's systems know of a change that one of them
 * has accepted.
 */
export const NEWS_MS = 2000;

/**
 * Looks for something that the student has just saved or paid. If `look` finds nothing, it is called again two
 * seconds later, because some systems learn of a change that late. If the session has changed by then, there is no
 * second attempt.
 */
export async function lookTwice<T>(look: () => Promise<T | undefined>): Promise<T | undefined> {
  const isCurrent = captureSession();
  const found = await look();
  if (found) return found;
  await pause(NEWS_MS);
  return isCurrent() ? look() : undefined;
}
