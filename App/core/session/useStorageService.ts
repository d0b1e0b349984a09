import {keyValue} from '../platform/keyValue';
import {AsyncStorageService} from './AsyncStorageService';

/** Differs from the class in `set`, which writes any text, so that a key can be blanked. */
class StorageService extends AsyncStorageService {
  async set(key: string, value: string | null | undefined): Promise<void> {
    await keyValue.set(key, value ?? '');
  }
}

const storageService = new StorageService();

/** Key-value storage for components and hooks. */
export const useStorageService = () => storageService;
