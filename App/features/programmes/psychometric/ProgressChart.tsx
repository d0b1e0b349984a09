import {StyleSheet, View} from 'react-native';
import {Circle, Svg} from 'react-native-svg';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

const ESPESSURA = 10;

/** `value` is from 0 to 1. */
export function ProgressChart({value, diametro}: {value: number; diametro: number}) {
  const {colors} = useTemaService();
  const centro = diametro / 2;
  const raio = centro - ESPESSURA / 2;
  const volta = 2 * Math.PI * raio;
  const anel = {cx: centro, cy: centro, r: raio, strokeWidth: ESPESSURA, fill: 'none'};
  const porcento = Math.round(value * 100);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel="Nível do Aluno"
      accessibilityValue={{min: 0, max: 100, now: porcento, text: `${porcento}%`}}
      style={[styles.anel, {width: diametro, height: diametro}]}>
      <Svg width={diametro} height={diametro} style={StyleSheet.absoluteFill}>
        <Circle {...anel} stroke={Colors.alto} />
        <Circle
          {...anel}
          stroke={Colors.cello}
          strokeDasharray={[volta * Math.min(value, 1), volta]}
          transform={`rotate(-90 ${centro} ${centro})`}
        />
      </Svg>
      <SharedTextoSpanComponent
        maxFontSizeMultiplier={1.4}
        style={[styles.texto, {color: readableColor(Colors.cello, colors)}]}>
        {`${porcento}%`}
      </SharedTextoSpanComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  anel: {alignItems: 'center', justifyContent: 'center'},
  texto: {fontSize: 16, fontWeight: 'bold'},
});
