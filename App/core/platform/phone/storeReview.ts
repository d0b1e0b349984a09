import {isAvailableAsync, requestReview} from 'expo-store-review';

import {answerOr, quietly} from '../../basics/quietly';

/**
 * The app store's dialog for rating the app. Android decides whether it really appears, because it limits how often
 * students are asked.
 */
export const storeReview = {
  isAvailable: (): Promise<boolean> => answerOr(false, isAvailableAsync),
  request: (): void => quietly(requestReview),
};
