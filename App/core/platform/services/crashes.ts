import {getCrashlytics, recordError, setAttribute} from '@react-native-firebase/crashlytics';

import {quietly} from '../../basics/quietly';

/** Reports errors that didn't crash the app, and adds facts about the student to the reports of crashes. */
export const crashes = {
  attribute: (key: string, value: string): void => quietly(() => setAttribute(getCrashlytics(), key, value)),
  error: (error: unknown): void =>
    quietly(() => recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)))),
};
