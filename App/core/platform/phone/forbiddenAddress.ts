const FORBIDDEN = ['javascript', 'data', 'file', 'content', 'intent'];
const SCHEME = /^([a-z][a-z\d+.-]*):/i;

/**
 * The scheme of an address in lower case, or nothing for a relative one. Blanks and control characters are dropped
 * when an address is opened, so they must not hide it.
 */
export const schemeOf = (address: string): string | undefined =>
  SCHEME.exec(address.replace(/[\s\p{Cc}]/gu, ''))?.[1].toLowerCase();

/** Addresses that run code or reach into the phone; nothing that comes from outside may open them. */
export const isForbiddenAddress = (address: string): boolean => FORBIDDEN.includes(schemeOf(address) ?? '');
