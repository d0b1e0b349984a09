const FORBIDDEN = ['javascript', 'data', 'file', 'content', 'intent'];
const SCHEME = /^([a-z][a-z\d+.-]*):/i;

/** Browsers ignore tabs and line breaks, so "java\nscript:" would run, too. */
export const schemeOf = (address: string): string | undefined =>
  SCHEME.exec(address.replace(/[\s\p{Cc}]/gu, ''))?.[1].toLowerCase();

/** Such an address could run code or read the phone's files. */
export const isForbiddenAddress = (address: string): boolean => FORBIDDEN.includes(schemeOf(address) ?? '');
