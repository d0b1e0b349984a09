/*
 * Draws a progress bar from plain views: a track, a filled part and a round knob at its end. It
 * only displays `value` and handles no touches.
 */
import {type DimensionValue, StyleSheet, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {Metrics} from '@/theme/Metrics';

interface Props {
  max: number;
  value: number;
  width?: DimensionValue;
  minimumTrackTintColor: string;
  backgroundButtonColor: string;
}

export function SliderProgress({
  max,
  value,
  width = '100%',
  minimumTrackTintColor,
  backgroundButtonColor,
}: Props) {
  // An upload can report more than 100 percent, so 104 of 100 is held at 1, while 25 of 100 gives
  // 0.25 and a width of "25%". `max` must not be 0, because 0 / 0 is NaN and passes through both
  // limits.
  const filledPart = Math.min(Math.max(value / max, 0), 1);
  return (
    <View
      role="progressbar"
      aria-label="Progresso do envio"
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={value}
      style={[styles.track, {width}]}>
      <View style={[styles.filled, {width: `${filledPart * 100}%`, backgroundColor: minimumTrackTintColor}]}>
        <View style={[styles.button, {backgroundColor: backgroundButtonColor}]} />
      </View>
    </View>
  );
}

const height = Metrics.height * 0.018;

/**
 * `minWidth` keeps room for the whole knob at 0 percent, where the filled part would otherwise
 * have no width.
 */
const styles = StyleSheet.create({
  track: {height, borderRadius: 10, backgroundColor: Colors.iron, overflow: 'hidden'},
  filled: {height, minWidth: height, borderRadius: 10, alignItems: 'flex-end'},
  button: {width: height, height, borderRadius: height / 2},
});
