/** People often write addresses without "https://", but phones can't open them. */
export const completeAddress = (address: string): string =>
  /^\s*www\./i.test(address) ? `https://${address.trim()}` : address;
