/** Flags arrive as texts too: "true" and "false" in any case. Nothing is false; any other value stays. */
export function toNullableBoolean<T>(value: T): T | boolean {
  if (value === null || value === undefined) return false;
  const text = typeof value === 'string' ? value.toLowerCase() : '';
  return text === 'true' || (text === 'false' ? false : value);
}

export const isNotNullOrEmpty = (value: unknown): boolean =>
  value !== null && value !== undefined && String(value) !== '';

/** A text that says something; odd answers bring other things in its place. */
export const isTexto = (value: unknown): value is string => typeof value === 'string' && value !== '';
