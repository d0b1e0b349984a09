/**
 * Adds "https://" to an address that begins with "www.". People often write addresses that way, but phones can't open
 * them.
 */
export const completeAddress = (address: string): string =>
  /^\s*www\./i.test(address) ? `https://${address.trim()}` : address;
