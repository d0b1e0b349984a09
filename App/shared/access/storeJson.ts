/*
 * Stores a value as JSON without waiting; callers never learn of a failed write.
 */
import {keyValue} from '@/core/platform/storage/keyValue';

export const storeJson = (key: string, value: unknown): void =>
  void keyValue.set(key, JSON.stringify(value)).catch(() => undefined);
