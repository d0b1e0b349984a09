/**
 * In the browser an HTML page stands in for a PDF, because browsers create PDFs only when a person prints. This is
 * how such a page begins; its second tag keeps scripts from running.
 */
const START = `<!doctype html><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;

export const printedPage = (html: string) => new TextEncoder().encode(START + html);

export const isPrintedPage = (bytes: Uint8Array): boolean =>
  new TextDecoder().decode(bytes.subarray(0, START.length)) === START;
