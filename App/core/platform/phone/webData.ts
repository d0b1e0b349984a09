import {requireOptionalNativeModule} from 'expo';

import {quietly} from '../../basics/quietly';

const phone = requireOptionalNativeModule<{clearWebData(): Promise<void>}>('PhoneServices');

export const webData = {
  /**
   * Deletes the cookies and stored data of all web pages shown in the app, so that the next student doesn't use the
   * previous one's logins there.
   */
  clear: (): void => quietly(() => phone?.clearWebData()),
};
