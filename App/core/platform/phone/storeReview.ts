import {isAvailableAsync, requestReview} from 'expo-store-review';

import {answerOr, quietly} from '../../basics/quietly';

/** Android decides whether the dialog really appears, because it limits how often students are asked. */
export const storeReview = {
  isAvailable: (): Promise<boolean> => answerOr(false, isAvailableAsync),
  request: (): void => quietly(requestReview),
};
