/*
 * Opens links in a new browser tab, with the same forbidden addresses and double-tap protection as
 * on a phone. Each call is recorded first, so a second quick tap is recorded, too, although it
 * opens nothing.
 */
import {completeAddress} from './completeAddress';
import {isForbiddenAddress} from './forbiddenAddress';
import {openOnce} from './openOnce';
import {norvelPort, record} from '../norvelPort';

const canOpen = (address: string) => {
  // The schemes that this "phone" can open may be preset; these four apply otherwise.
  const {schemes = ['http', 'https', 'tel', 'mailto']} = norvelPort.values;
  const [scheme] = completeAddress(address).split(':');
  return !isForbiddenAddress(address) && schemes.includes(scheme.toLowerCase());
};

export const links = {
  async canOpen(address: string): Promise<boolean> {
    record('links', 'canOpen', address);
    return canOpen(address);
  },
  async open(address: string): Promise<boolean> {
    record('links', 'open', address);
    return openOnce(address, async () => {
      if (!canOpen(address)) return false;
      const tab = window.open(completeAddress(address), '_blank');
      // Otherwise a script of the opened page could control this page.
      if (tab) tab.opener = null;
      // `window.open` gives null when the browser blocks the new tab, which counts as not opened.
      return tab !== null;
    });
  },
};
