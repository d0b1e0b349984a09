import {getCrashlytics, recordError, setAttribute} from '@react-native-firebase/crashlytics';

import {quietly} from '../quietly';

/** Crash reports: what is attached to them, and errors that did not crash the app. */
export const crashes = {
  attribute: (key: string, value: string): void => quietly(() => setAttribute(getCrashlytics(), key, value)),
  error: (error: unknown): void =>
    quietly(() => recordError(getCrashlytics(), error instanceof Error ? error : new Error(String(error)))),
};
