import {keyValue} from '../../core/platform/storage/keyValue';

/** Stores a value as JSON. The caller neither waits for that nor learns of a failure. */
export const storeJson = (key: string, value: unknown): void =>
  void keyValue.set(key, JSON.stringify(value)).catch(() => undefined);
