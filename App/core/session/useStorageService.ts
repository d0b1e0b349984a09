/*
 * Gives all callers one shared storage object, whose `set` blanks a key for null, undefined or "".
 */
import {unawaited} from '../basics/unawaited';
import {keyValue} from '../platform/storage/keyValue';
import {AsyncStorageService} from './AsyncStorageService';

/** Unlike `AsyncStorageService`, also stores an empty text. */
class StorageService extends AsyncStorageService {
  set(key: string, value: string | null | undefined): Promise<void> {
    return unawaited(keyValue.set(key, value ?? ''));
  }
}

/**
 * Created outside the hook, so effects that depend on it don't run again at each render.
 */
const storageService = new StorageService();

export const useStorageService = () => storageService;
