import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {Colors} from '../../theme/Colors';

interface Props {
  cor?: string;
  /** The colour that sweeps over the block. */
  brilho?: string;
  /** Seconds that one sweep takes. */
  segundos?: number;
  style?: StyleProp<ViewStyle>;
}

/** One grey block of a placeholder with a shine that moves over it. */
export function BlocoCarregando({
  cor = Colors.iron,
  brilho = Colors.ricePaper,
  segundos = 1.5,
  style,
}: Props) {
  return (
    <View style={[styles.bloco, {backgroundColor: cor}, style]}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          {
            backgroundImage: `linear-gradient(90deg, transparent, ${brilho}, transparent)`,
            animationName: VARREDURA,
            animationDuration: `${segundos}s`,
            animationIterationCount: 'infinite',
            animationTimingFunction: 'linear',
          },
        ]}
      />
    </View>
  );
}

const VARREDURA = {
  from: {transform: [{translateX: '-100%' as const}]},
  to: {transform: [{translateX: '100%' as const}]},
};

const styles = StyleSheet.create({bloco: {overflow: 'hidden'}});
