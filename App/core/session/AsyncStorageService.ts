import {keyValue, type KeyValuePair} from '../platform/storage/keyValue';
import {session} from './session';
import {unawaited} from './unawaited';

/** Key-value storage for plain code. An empty text counts as no value. */
export class AsyncStorageService {
  get(key: string): Promise<string | null> {
    return keyValue.get(key);
  }

  /** Writes nothing for an empty value: blank a key through `multiSet`. */
  set(key: string, value: string | null | undefined): Promise<void> {
    return value ? unawaited(keyValue.set(key, value)) : Promise.resolve();
  }

  /** The pairs in the order of the keys; null for a key never written. */
  multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> {
    return keyValue.multiGet(keys);
  }

  /** The callback runs when the write has ended, failed or not. */
  multiSet(pairs: readonly KeyValuePair[], callback: () => void = () => undefined): Promise<void> {
    return unawaited(keyValue.multiSet(pairs).finally(callback));
  }

  /** Blanks the session keys. The callback runs when that has ended, failed or not. */
  clear(callback: () => void = () => undefined): Promise<void> {
    return session.clear().then(callback);
  }
}
