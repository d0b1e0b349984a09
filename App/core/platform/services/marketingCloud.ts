import {requireOptionalNativeModule} from 'expo';

import {answerOr} from '../quietly';

interface MarketingCloud {
  setContactKey(key: string): Promise<void>;
}

// The vendor's library isn't part of this repository. Only the university's own builds contain it; in all others this
// is null.
const cloud = requireOptionalNativeModule<MarketingCloud>('MarketingCloud');

export const marketingCloud = {
  /** Tells the university's marketing service who uses this phone, so that its messages reach the right person. */
  setContactKey: (key: string): Promise<void> => answerOr(undefined, () => cloud?.setContactKey(key)),
};
