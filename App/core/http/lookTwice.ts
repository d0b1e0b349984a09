import {pause} from '../dates/pause';
import {naSessao} from '../session/naSessao';

/** The university's systems learn of each other's news up to two seconds late. */
export const NEWS_MS = 2000;

/**
 * Looks for one thing that the student has just saved or paid, and once more when all systems know of it, before it
 * counts as missing. Not in another session.
 */
export async function lookTwice<T>(look: () => Promise<T | undefined>): Promise<T | undefined> {
  const isCurrent = naSessao();
  const found = await look();
  if (found) return found;
  await pause(NEWS_MS);
  return isCurrent() ? look() : undefined;
}
