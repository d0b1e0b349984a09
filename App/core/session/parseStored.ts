/** Reads a stored JSON text. A missing, empty or unreadable text gives no value. */
export function parseStored<T>(text: string | null | undefined): T | null {
  if (!text) return null;
  try {
    return JSON.parse(text) as T;
  } catch {
    return null;
  }
}
