import {requireOptionalNativeModule} from 'expo';

import {answerOr} from '../../basics/quietly';

interface MarketingCloud {
  setContactKey(key: string): Promise<void>;
}

// The native module with the library of the university's marketing service. The library isn't part of this
// repository, so `cloud` is null in all builds except the university's own.
const cloud = requireOptionalNativeModule<MarketingCloud>('MarketingCloud');

export const marketingCloud = {
  /** Tells the university's marketing service who uses this phone, so that its messages reach the right person. */
  setContactKey: (key: string): Promise<void> => answerOr(undefined, () => cloud?.setContactKey(key)),
};
