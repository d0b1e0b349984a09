/*
 * Passes attributes and errors to Crashlytics, and ignores its own failures.
 */
import {getCrashlytics, recordError, setAttribute} from '@react-native-firebase/crashlytics';

import {quietly} from '../../basics/quietly';

export const crashes = {
  attribute: (key: string, value: string): void => quietly(() => setAttribute(getCrashlytics(), key, value)),
  // Anything can be thrown, so a value such as "timeout" is first wrapped in an `Error` with that
  // message.
  error: (error: unknown): void =>
    quietly(() => recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)))),
};
