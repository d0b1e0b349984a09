/*
 * Moves a sheet in and out and lets it be dragged down. One shared value, away, drives it all: the
 * effect animates it when closing changes, the drag sets it directly, and both styles are derived
 * from it.
 */
import {useEffect} from 'react';
import {type LayoutChangeEvent, useWindowDimensions} from 'react-native';
import {usePanGesture} from 'react-native-gesture-handler';
import {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {SLIDE_MS} from './useSheetPhase';

export type SheetAnimation = 'slide' | 'fade' | 'none';

interface SheetMotion {
  animationType: SheetAnimation;
  closing: boolean;
  onDismiss: () => void;
}

// In heights of the sheet.
const FAR = 0.35;
// In points per second.
const FAST = 900;

export function useSheetMotion({animationType, closing, onDismiss}: SheetMotion) {
  const height = useSharedValue(useWindowDimensions().height);
  // 0 is open, 1 is out of sight.
  const away = useSharedValue(1);
  const fades = animationType === 'fade';
  const duration = animationType === 'none' ? 0 : SLIDE_MS;

  useEffect(() => {
    away.set(withTiming(closing ? 1 : 0, {duration, easing: Easing.out(Easing.cubic)}));
  }, [away, closing, duration]);

  const drag = usePanGesture({
    testID: 'sheet-drag',
    hitSlop: {top: 20, bottom: 12},
    onUpdate: ({translationY}) => {
      // With a height of 400, 100 points down give 0.25. Upward drags stay at 0, so the panel
      // can't leave the lower edge.
      away.set(Math.max(0, translationY / height.get()));
    },
    onDeactivate: ({translationY, velocityY}) => {
      // With a height of 400, more than 140 points dismiss. The callback is a worklet on the UI
      // thread, so onDismiss has to be scheduled on the React Native side.
      if (translationY > height.get() * FAR || (translationY > 0 && velocityY > FAST))
        scheduleOnRN(onDismiss);
      else away.set(withTiming(0, {duration: SLIDE_MS}));
    },
  });
  const panel = useAnimatedStyle(() =>
    fades ? {opacity: 1 - away.get()} : {transform: [{translateY: away.get() * height.get()}]},
  );
  const backdrop = useAnimatedStyle(() => ({opacity: 1 - away.get()}));
  // Until the first layout the window's height is used, so that a sliding sheet starts out of
  // sight.
  const onLayout = (event: LayoutChangeEvent) => height.set(event.nativeEvent.layout.height);

  return {drag, panel, backdrop, onLayout};
}
