/**
 * Encodes fields as a form body, with blanks as `+`. The replacement comes last and hits only real
 * blanks, because a `%` in a value has already become `%25`.
 */
export const formBody = (fields: Record<string, unknown>): string =>
  Object.entries(fields)
    .map(pair => pair.map(part => encodeURIComponent(String(part))).join('='))
    .join('&')
    .replace(/%20/g, '+');
