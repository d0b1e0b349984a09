/** Encodes fields like a web form does. They keep the order of the record. */
export const formBody = (fields: Record<string, unknown>): string =>
  Object.entries(fields)
    .map(pair => pair.map(part => encodeURIComponent(String(part))).join('='))
    .join('&')
    .replace(/%20/g, '+');
