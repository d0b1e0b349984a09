import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {Colors} from '../../theme/Colors';

interface Props {
  color?: string;
  /** The colour that sweeps over the block. */
  shine?: string;
  /** Seconds that one sweep takes. */
  seconds?: number;
  style?: StyleProp<ViewStyle>;
}

/** One grey block of a placeholder with a shine that moves over it. */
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

const SWEEP = {
  from: {transform: [{translateX: '-100%' as const}]},
  to: {transform: [{translateX: '100%' as const}]},
};

const styles = StyleSheet.create({block: {overflow: 'hidden'}});
