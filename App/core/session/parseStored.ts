import {registros} from '../http/registros';

function parse(text: string | null | undefined): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Reads a stored JSON text. A missing, empty or unreadable one gives no value, and so does one that holds no record. */
export function parseStored<T extends object>(text: string | null | undefined): T | null {
  const value = parse(text);
  return typeof value === 'object' ? (value as T | null) : null;
}

/** The same for a list of records: whatever else stands in it is left out. */
export function parseStoredList<T extends object>(text: string | null | undefined): T[] | null {
  const value = parse(text);
  return Array.isArray(value) ? (registros(value) as T[]) : null;
}
