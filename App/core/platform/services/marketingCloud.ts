import {requireOptionalNativeModule} from 'expo';

import {answerOr} from '../quietly';

interface MarketingCloud {
  setContactKey(key: string): Promise<void>;
}

// Like the sponsored data, the vendor's library is part of the university's own builds only.
const cloud = requireOptionalNativeModule<MarketingCloud>('MarketingCloud');

export const marketingCloud = {
  /** Makes the marketing cloud's messages reach this person. */
  setContactKey: (key: string): Promise<void> => answerOr(undefined, () => cloud?.setContactKey(key)),
};
