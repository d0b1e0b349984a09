import {recordsOf} from '../basics/recordsOf';

function parse(text: string | null | undefined): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/**
 * Parses a stored JSON text. Gives null if the text is missing, empty or unreadable, or if it doesn't hold an object.
 */
export function parseStored<T extends object>(text: string | null | undefined): T | null {
  const value = parse(text);
  return typeof value === 'object' ? (value as T | null) : null;
}

/**
 * Parses a stored JSON list of objects. Entries that aren't objects are left out. Gives null if the text doesn't hold
 * a list.
 */
export function parseStoredList<T extends object>(text: string | null | undefined): T[] | null {
  const value = parse(text);
  return Array.isArray(value) ? (recordsOf(value) as T[]) : null;
}
