/** A browser prints only when somebody asks it to, so there the page takes the place of the PDF. No script runs in it. */
const START = `<!doctype html><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;

export const printedPage = (html: string) => new TextEncoder().encode(START + html);

export const isPrintedPage = (bytes: Uint8Array): boolean =>
  new TextDecoder().decode(bytes.subarray(0, START.length)) === START;
