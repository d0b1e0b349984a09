import {session} from './session';

/**
 * Taken before a wait, it tells afterwards whether the session is still the same. Only then does a late answer write,
 * show or open anything.
 */
export function naSessao(): () => boolean {
  const number = session.number();
  return () => session.isCurrent(number);
}
