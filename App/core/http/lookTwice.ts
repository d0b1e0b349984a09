import {pause} from '../basics/pause';
import {captureSession} from '../session/captureSession';

/** How long it usually takes until all of the university's systems know of a change. */
export const NEWS_MS = 2000;

/** For something just saved or paid, which some systems learn of only two seconds later. */
export async function lookTwice<T>(look: () => Promise<T | undefined>): Promise<T | undefined> {
  const isCurrent = captureSession();
  const found = await look();
  if (found) return found;
  await pause(NEWS_MS);
  return isCurrent() ? look() : undefined;
}
