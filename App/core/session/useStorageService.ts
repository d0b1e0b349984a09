import {unawaited} from '../basics/unawaited';
import {keyValue} from '../platform/storage/keyValue';
import {AsyncStorageService} from './AsyncStorageService';

/** Differs from `AsyncStorageService` in `set`, which also stores an empty text, so that a key can be emptied. */
class StorageService extends AsyncStorageService {
  set(key: string, value: string | null | undefined): Promise<void> {
    return unawaited(keyValue.set(key, value ?? ''));
  }
}

const storageService = new StorageService();

/** Reads and writes the phone's key-value storage from components and hooks. */
export const useStorageService = () => storageService;
