/*
 * Sends events and screen views to Firebase Analytics, whose failures never reach the caller. The
 * promise of `event` is fulfilled even then, so it can be awaited without a catch.
 */
import {getAnalytics, logEvent} from '@react-native-firebase/analytics';

import {answerOr, quietly} from '../../basics/quietly';

export type EventParams = Record<string, unknown>;

export const analytics = {
  event: (name: string, params: EventParams = {}): Promise<void> =>
    answerOr(undefined, () => logEvent(getAnalytics(), name, params)),
  // The screen before this one travels in `screen_class`, marked with "PREVIOUS: ".
  screenView: (name: string, previous: string): void =>
    quietly(() =>
      logEvent(getAnalytics(), 'screen_view', {screen_name: name, screen_class: `PREVIOUS: ${previous}`}),
    ),
};
