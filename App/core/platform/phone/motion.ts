/*
 * Tells a listener whether things may move, which is so only while both the screen reader and the
 * setting for reduced motion are off. A change of either one asks for both again, because the
 * answer depends on the two together.
 */
import {AccessibilityInfo} from 'react-native';

const isOn = () =>
  Promise.all([AccessibilityInfo.isScreenReaderEnabled(), AccessibilityInfo.isReduceMotionEnabled()]);

export const motion = {
  watch(listener: (mayMove: boolean) => void): () => void {
    const tell = () => void isOn().then(flags => listener(!flags.some(Boolean)));
    const subscriptions = [
      AccessibilityInfo.addEventListener('screenReaderChanged', tell),
      AccessibilityInfo.addEventListener('reduceMotionChanged', tell),
    ];
    // The events report only changes, so the first state has to be asked for.
    tell();
    return () => subscriptions.forEach(subscription => subscription.remove());
  },
};
