/*
 * Tells a listener whether a screen reader is on, first by a query, because the event reports only
 * later changes. If the query fails, the listener just waits for the first change.
 */
import {AccessibilityInfo} from 'react-native';

export const screenReader = {
  watch(listener: (isOn: boolean) => void): () => void {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
    AccessibilityInfo.isScreenReaderEnabled().then(listener, () => undefined);
    return () => subscription.remove();
  },
};
