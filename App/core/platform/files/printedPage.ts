/** Stored in place of a PDF, which a web page can't create. The second `meta` tag blocks scripts. */
const START = `<!doctype html><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;

export const printedPage = (html: string) => new TextEncoder().encode(START + html);

export const isPrintedPage = (bytes: Uint8Array): boolean =>
  new TextDecoder().decode(bytes.subarray(0, START.length)) === START;
