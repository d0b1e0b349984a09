import {AccessibilityInfo} from 'react-native';

/** Whether a screen reader such as TalkBack is on. */
export const screenReader = {
  /** Calls `listener` at once and after each change. Call the returned function to stop that. */
  watch(listener: (isOn: boolean) => void): () => void {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
    AccessibilityInfo.isScreenReaderEnabled().then(listener, () => undefined);
    return () => subscription.remove();
  },
};
