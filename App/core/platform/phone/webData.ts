import {requireOptionalNativeModule} from 'expo';

import {quietly} from '../quietly';

const phone = requireOptionalNativeModule<{clearWebData(): Promise<void>}>('PhoneServices');

export const webData = {
  /** Forgets the cookies and the page storage of all web pages in the app. */
  clear: (): void => quietly(() => phone?.clearWebData()),
};
