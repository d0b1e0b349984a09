import {unawaited} from '../basics/unawaited';
import {keyValue, type KeyValuePair} from '../platform/storage/keyValue';
import {session} from './session';

/** Reads and writes the phone's key-value storage from code outside React. Components use `useStorageService`. */
export class AsyncStorageService {
  get(key: string): Promise<string | null> {
    return keyValue.get(key);
  }

  /** Stores the value. An empty value is ignored: to empty a key, store "" with `multiSet`. */
  set(key: string, value: string | null | undefined): Promise<void> {
    return value ? unawaited(keyValue.set(key, value)) : Promise.resolve();
  }

  /**
   * Gives a key and its value for each requested key, in the same order. The value of a key that was never stored is
   * null.
   */
  multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> {
    return keyValue.multiGet(keys);
  }

  /** Stores several values, then runs `callback`, even if storing them failed. */
  multiSet(pairs: readonly KeyValuePair[], callback: () => void = () => undefined): Promise<void> {
    return unawaited(keyValue.multiSet(pairs).finally(callback));
  }

  /** Empties the stored keys that belong to the session, then runs `callback`, even if that failed. */
  clear(callback: () => void = () => undefined): Promise<void> {
    return session.clear().then(callback);
  }
}
