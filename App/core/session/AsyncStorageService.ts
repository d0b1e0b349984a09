import {unawaited} from '../basics/unawaited';
import {keyValue, type KeyValuePair} from '../platform/storage/keyValue';
import {session} from './session';

export class AsyncStorageService {
  get(key: string): Promise<string | null> {
    return keyValue.get(key);
  }

  /** Ignores an empty value: to empty a key, store "" with `multiSet`. */
  set(key: string, value: string | null | undefined): Promise<void> {
    return value ? unawaited(keyValue.set(key, value)) : Promise.resolve();
  }

  multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> {
    return keyValue.multiGet(keys);
  }

  multiSet(pairs: readonly KeyValuePair[], callback: () => void = () => undefined): Promise<void> {
    return unawaited(keyValue.multiSet(pairs).finally(callback));
  }

  /** Empties only the keys that belong to the session. */
  clear(callback: () => void = () => undefined): Promise<void> {
    return session.clear().then(callback);
  }
}
