import {keyValue} from '@/core/platform/storage/keyValue';

/** Stores a value as JSON in the background. A failure is ignored. */
export const storeJson = (key: string, value: unknown): void =>
  void keyValue.set(key, JSON.stringify(value)).catch(() => undefined);
