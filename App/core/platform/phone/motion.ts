import {AccessibilityInfo} from 'react-native';

const isOn = () =>
  Promise.all([AccessibilityInfo.isScreenReaderEnabled(), AccessibilityInfo.isReduceMotionEnabled()]);

/**
 * Whether content may move by itself. It may not if a screen reader is on, or if the student has set the phone to
 * less motion.
 */
export const motion = {
  /** Calls `listener` at once and after each change. Call the returned function to stop that. */
  watch(listener: (mayMove: boolean) => void): () => void {
    const tell = () => void isOn().then(flags => listener(!flags.some(Boolean)));
    const subscriptions = [
      AccessibilityInfo.addEventListener('screenReaderChanged', tell),
      AccessibilityInfo.addEventListener('reduceMotionChanged', tell),
    ];
    tell();
    return () => subscriptions.forEach(subscription => subscription.remove());
  },
};
