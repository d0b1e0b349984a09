import {Linking} from 'react-native';

import {answerOr} from '../../basics/quietly';
import {completeAddress} from './completeAddress';
import {isForbiddenAddress} from './forbiddenAddress';
import {openOnce} from './openOnce';

/**
 * Encodes blanks and accented letters as browsers do. Some apps would otherwise open only the part of the address
 * before the first such character.
 */
const encodeAddress = (address: string) =>
  completeAddress(address)
    .trim()
    .replace(/[^!-~]+/g, encodeURIComponent);

/** Opens addresses outside the app: web pages, phone numbers, other apps. It never rejects. */
export const links = {
  canOpen: (address: string): Promise<boolean> =>
    answerOr(false, () => !isForbiddenAddress(address) && Linking.canOpenURL(completeAddress(address))),
  /** Gives false if the address is forbidden or the phone has no app for it. */
  open: (address: string): Promise<boolean> =>
    openOnce(address, () =>
      answerOr(false, async () => {
        if (isForbiddenAddress(address)) return false;
        await Linking.openURL(encodeAddress(address));
        return true;
      }),
    ),
};
