import {keyValue} from '../../core/platform/storage/keyValue';
import {session} from '../../core/session/session';

/** Stores a JSON text without waiting. What belongs to an earlier session is not written any more. */
export function storeInSession(sessionNumber: number, key: string, value: unknown): void {
  if (session.isCurrent(sessionNumber)) keyValue.set(key, JSON.stringify(value)).catch(() => undefined);
}
