import {AccessibilityInfo} from 'react-native';

const isOn = () =>
  Promise.all([AccessibilityInfo.isScreenReaderEnabled(), AccessibilityInfo.isReduceMotionEnabled()]);

/** Whether things may move by themselves: not under a screen reader, nor where the phone is set to less motion. */
export const motion = {
  /** Tells it at once and after each change. Answers the way to stop listening. */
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
