import {keyValue} from '../../core/platform/storage/keyValue';

/** Stores a JSON text without waiting. What belongs to an earlier session is not written any more. */
export function storeInSession(isCurrent: () => boolean, key: string, value: unknown): void {
  if (isCurrent()) keyValue.set(key, JSON.stringify(value)).catch(() => undefined);
}
