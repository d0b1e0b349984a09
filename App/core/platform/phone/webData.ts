import {requireOptionalNativeModule} from 'expo';

import {quietly} from '../../basics/quietly';

const phone = requireOptionalNativeModule<{clearWebData(): Promise<void>}>('PhoneServices');

export const webData = {
  /** Otherwise the next student would use the previous one's logins on the web pages shown in the app. */
  clear: (): void => quietly(() => phone?.clearWebData()),
};
