import {Linking} from 'react-native';

import {answerOr} from '../../basics/quietly';
import {completeAddress} from './completeAddress';
import {isForbiddenAddress} from './forbiddenAddress';
import {openOnce} from './openOnce';

/** Some apps would otherwise open only the part of the address before the first blank or accented letter. */
const encodeAddress = (address: string) =>
  completeAddress(address)
    .trim()
    .replace(/[^!-~]+/g, encodeURIComponent);

export const links = {
  canOpen: (address: string): Promise<boolean> =>
    answerOr(false, () => !isForbiddenAddress(address) && Linking.canOpenURL(completeAddress(address))),
  open: (address: string): Promise<boolean> =>
    openOnce(address, () =>
      answerOr(false, async () => {
        if (isForbiddenAddress(address)) return false;
        await Linking.openURL(encodeAddress(address));
        return true;
      }),
    ),
};
