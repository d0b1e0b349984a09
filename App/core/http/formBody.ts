/** Fields as the body of a form post, in the order in which the record lists them. */
export const formBody = (fields: Record<string, unknown>): string =>
  Object.entries(fields)
    .map(pair => pair.map(part => encodeURIComponent(String(part))).join('='))
    .join('&')
    .replace(/%20/g, '+');
