/*
 * Reads stored JSON, giving null instead of throwing for an empty or unreadable text.
 */
import {recordsOf} from '../basics/recordsOf';

function parse(text: string | null | undefined): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

export function parseStored<T extends object>(text: string | null | undefined): T | null {
  const value = parse(text);
  // Arrays pass too, and a stored null stays null, as its typeof is also 'object'.
  return typeof value === 'object' ? (value as T | null) : null;
}

export function parseStoredList<T extends object>(text: string | null | undefined): T[] | null {
  const value = parse(text);
  return Array.isArray(value) ? (recordsOf(value) as T[]) : null;
}
