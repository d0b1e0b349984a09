import {isAvailableAsync, requestReview} from 'expo-store-review';

import {answerOr, quietly} from '../quietly';

/** The store's own dialog for stars and a comment. The phone decides how often it really shows. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => answerOr(false, isAvailableAsync),
  request: (): void => quietly(requestReview),
};
