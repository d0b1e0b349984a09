const FORBIDDEN = /^(javascript|data|file|content|intent):/i;

/** Addresses that run code or reach into the phone; nothing that comes from outside may open them. */
export const isForbiddenAddress = (address: string): boolean =>
  // Blanks and control characters are dropped when an address is opened, so they must not hide its scheme.
  FORBIDDEN.test(address.replace(/[\s\p{Cc}]/gu, ''));
