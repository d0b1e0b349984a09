/** A missing value becomes false, and any other value than a flag stays as it is. */
export function toNullableBoolean<T>(value: T): T | boolean {
  if (value === null || value === undefined) return false;
  const text = typeof value === 'string' ? value.toLowerCase() : '';
  return text === 'true' || (text === 'false' ? false : value);
}

export const isNotNullOrEmpty = (value: unknown): boolean =>
  value !== null && value !== undefined && String(value) !== '';

/** Servers sometimes send something else instead of a text. */
export const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
