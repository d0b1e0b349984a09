/*
 * Passes changes of tokens and credentials to the listeners at once, in the order in which they
 * subscribed. Nothing is kept for those who subscribe later.
 */
import type {VaultCredentials} from '../platform/storage/vault';

/** Of the university's main gateway; "" if none is stored. */
export interface TokenPair {
  token: string;
  refreshToken: string;
}

type SessionChange = Partial<TokenPair> & VaultCredentials;

const listeners = new Set<(change: SessionChange) => void>();

export const tell = (change: SessionChange) => listeners.forEach(listener => listener(change));

export function subscribe(listener: (change: SessionChange) => void): () => void {
  // A function that subscribes twice is held once, so its first unsubscribe ends both.
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
