/**
 * The beginning of an HTML page that the app stores in place of a PDF file. Only the browser version does that,
 * because a web page can't create PDF files. The second tag keeps scripts from running.
 */
const START = `<!doctype html><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;

export const printedPage = (html: string) => new TextEncoder().encode(START + html);

export const isPrintedPage = (bytes: Uint8Array): boolean =>
  new TextDecoder().decode(bytes.subarray(0, START.length)) === START;
