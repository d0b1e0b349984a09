/*
 * Shows one toast, fades it in and out and tells its host when it is over. The effect starts the
 * fade and, beside it, a timer that calls onHide, so the removal doesn't rely on the animation's
 * end. The look comes from the entry in renderTypes for the toast's type, or else from PlainToast.
 */
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {Text, useTheme} from 'react-native-paper';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import type {ToastRenderTypes} from './renderTypes';
import type {PlainToastConfig, ToastConfig} from './toast';

interface ToastItemProps {
  id: number;
  message: string;
  config?: ToastConfig | PlainToastConfig;
  renderTypes: ToastRenderTypes;
  onHide: (id: number) => void;
}

export function ToastItem({id, message, config, renderTypes, onHide}: ToastItemProps) {
  const {duration = 3000, animationDuration = 100} = config ?? {};
  const opacity = useSharedValue(0);
  const faded = useAnimatedStyle(() => ({opacity: opacity.get()}));

  useEffect(() => {
    // If the phone's animations are turned off, the toast would jump to its end, where it is invisible.
    const reduceMotion = ReduceMotion.Never;
    const fade = {duration: animationDuration, reduceMotion};
    // With the defaults, the fade in takes 100 ms and the wait 2900 ms, so the fade out runs from
    // 3000 to 3100 ms, which is when the timer below removes the toast.
    const hide = withDelay(duration - animationDuration, withTiming(0, fade), reduceMotion);
    opacity.set(withSequence(reduceMotion, withTiming(1, fade), hide));
    const timer = setTimeout(() => onHide(id), duration + animationDuration);
    // Without this, a toast that is unmounted or gets new times would still be reported by the old
    // timer.
    return () => clearTimeout(timer);
  }, [id, duration, animationDuration, onHide, opacity]);

  // A type that renderTypes doesn't contain falls back to the plain look, so the message is shown
  // anyway.
  return (
    <Animated.View accessible role="alert" aria-live="polite" style={[styles.item, faded]}>
      {config?.type && config.type in renderTypes ? (
        renderTypes[config.type]({message, data: config.data})
      ) : (
        <PlainToast message={message} />
      )}
    </Animated.View>
  );
}

function PlainToast({message}: {message: string}) {
  // The inverse colours set the toast apart from the page in both the light and the dark theme.
  const {colors} = useTheme();
  return (
    <Text style={[styles.plain, {backgroundColor: colors.inverseSurface, color: colors.inverseOnSurface}]}>
      {message}
    </Text>
  );
}

const styles = StyleSheet.create({
  item: {width: '100%', alignItems: 'center', paddingTop: 8},
  plain: {maxWidth: '85%', paddingHorizontal: 16, paddingVertical: 14, borderRadius: 4, overflow: 'hidden'},
});
