import {type DimensionValue, StyleSheet, View} from 'react-native';

import {Colors} from '../../theme/Colors';
import {Metrics} from '../../theme/Metrics';

interface Props {
  max: number;
  value: number;
  width?: DimensionValue;
  /** Of the filled part. */
  minimumTrackTintColor: string;
  /** Of the knob at its end. */
  backgroundButtonColor: string;
}

export function SliderProgress({
  max,
  value,
  width = '100%',
  minimumTrackTintColor,
  backgroundButtonColor,
}: Props) {
  const parte = Math.min(Math.max(value / max, 0), 1);
  return (
    <View
      role="progressbar"
      aria-label="Progresso do envio"
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={value}
      style={[styles.trilho, {width}]}>
      <View style={[styles.cheio, {width: `${parte * 100}%`, backgroundColor: minimumTrackTintColor}]}>
        <View style={[styles.botao, {backgroundColor: backgroundButtonColor}]} />
      </View>
    </View>
  );
}

const altura = Metrics.height * 0.018;

const styles = StyleSheet.create({
  trilho: {height: altura, borderRadius: 10, backgroundColor: Colors.iron, overflow: 'hidden'},
  cheio: {height: altura, minWidth: altura, borderRadius: 10, alignItems: 'flex-end'},
  botao: {width: altura, height: altura, borderRadius: altura / 2},
});
