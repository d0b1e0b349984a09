/**
 * The beginning of an HTML page that the app stores in place of a PDF. Only the browser needs this, because it
 * creates a PDF only when a person prints a page. The second tag keeps scripts from running.
 */
const START = `<!doctype html><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;

export const printedPage = (html: string) => new TextEncoder().encode(START + html);

export const isPrintedPage = (bytes: Uint8Array): boolean =>
  new TextDecoder().decode(bytes.subarray(0, START.length)) === START;
