const FORBIDDEN = ['javascript', 'data', 'file', 'content', 'intent'];
const SCHEME = /^([a-z][a-z\d+.-]*):/i;

/**
 * The scheme of an address in lower case ("https"), or undefined for a relative address. Blanks and control
 * characters are removed first, as browsers do when they open an address: otherwise "java script:" would not be
 * recognised.
 */
export const schemeOf = (address: string): string | undefined =>
  SCHEME.exec(address.replace(/[\s\p{Cc}]/gu, ''))?.[1].toLowerCase();

/**
 * Whether an address could run code or read the phone's files. Addresses from servers or other people must be checked
 * with this before they are opened.
 */
export const isForbiddenAddress = (address: string): boolean => FORBIDDEN.includes(schemeOf(address) ?? '');
