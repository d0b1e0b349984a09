import {keyValue} from '../platform/storage/keyValue';
import {AsyncStorageService} from './AsyncStorageService';
import {unawaited} from './unawaited';

/** Differs from the class in `set`, which writes any text, so that a key can be blanked. */
class StorageService extends AsyncStorageService {
  set(key: string, value: string | null | undefined): Promise<void> {
    return unawaited(keyValue.set(key, value ?? ''));
  }
}

const storageService = new StorageService();

/** Key-value storage for components and hooks. */
export const useStorageService = () => storageService;
