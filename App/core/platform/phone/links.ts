import {Linking} from 'react-native';

import {completeAddress} from './completeAddress';
import {isForbiddenAddress} from './forbiddenAddress';
import {openOnce} from './openOnce';
import {answerOr} from '../quietly';

/** As browsers do it: other apps may stop at a blank or an accent. */
const escrever = (address: string) =>
  completeAddress(address)
    .trim()
    .replace(/[^!-~]+/g, encodeURIComponent);

/** Addresses outside the app: pages, the dialler, other apps. Neither operation rejects. */
export const links = {
  canOpen: (address: string): Promise<boolean> =>
    answerOr(false, () => !isForbiddenAddress(address) && Linking.canOpenURL(completeAddress(address))),
  /** Tells whether the address was handed over. */
  open: (address: string): Promise<boolean> =>
    openOnce(address, () =>
      answerOr(false, async () => {
        if (isForbiddenAddress(address)) return false;
        await Linking.openURL(escrever(address));
        return true;
      }),
    ),
};
