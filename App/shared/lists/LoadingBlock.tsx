/*
 * Draws a plain block with a band of light that sweeps across it from left to right without end.
 * It has no size of its own, so the caller gives one through `style`, which can also replace the
 * background.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {Colors} from '@/theme/Colors';

interface Props {
  color?: string;
  shine?: string;
  seconds?: number;
  style?: StyleProp<ViewStyle>;
}

export function LoadingBlock({color = Colors.iron, shine = Colors.ricePaper, seconds = 1.5, style}: Props) {
  return (
    <View style={[styles.block, {backgroundColor: color}, style]}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            backgroundImage: `linear-gradient(90deg, transparent, ${shine}, transparent)`,
            animationName: SWEEP,
            animationDuration: `${seconds}s`,
            animationIterationCount: 'infinite',
            animationTimingFunction: 'linear',
          },
        ]}
      />
    </View>
  );
}

/**
 * The percentages refer to the sweeping layer's own width, which equals the block's, so the band
 * starts and ends wholly outside it.
 */
const SWEEP = {
  from: {transform: [{translateX: '-100%' as const}]},
  to: {transform: [{translateX: '100%' as const}]},
};

/**
 * Clips the band while it is beside the block.
 */
const styles = StyleSheet.create({block: {overflow: 'hidden'}});
