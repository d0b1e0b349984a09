import {AccessibilityInfo} from 'react-native';

/** Whether somebody listens to the app in place of looking at it. */
export const screenReader = {
  /** Tells it at once and after each change. Answers the way to stop listening. */
  watch(listener: (isOn: boolean) => void): () => void {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
    AccessibilityInfo.isScreenReaderEnabled().then(listener, () => undefined);
    return () => subscription.remove();
  },
};
