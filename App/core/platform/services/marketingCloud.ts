import {requireOptionalNativeModule} from 'expo';

import {answerOr} from '../../basics/quietly';

interface MarketingCloud {
  setContactKey(key: string): Promise<void>;
}

// Null except in the university's own builds, because the library isn't part of this repository.
const cloud = requireOptionalNativeModule<MarketingCloud>('MarketingCloud');

export const marketingCloud = {
  setContactKey: (key: string): Promise<void> => answerOr(undefined, () => cloud?.setContactKey(key)),
};
