/** People write the address of a page without its scheme, and no phone opens it so. */
export const completeAddress = (address: string): string =>
  /^\s*www\./i.test(address) ? `https://${address.trim()}` : address;
