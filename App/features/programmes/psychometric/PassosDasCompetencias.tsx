import {StyleSheet, TouchableOpacity, View} from 'react-native';

import type {MediaLatencia} from '@/api/main/avaliacaoTypes';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {type Aba, siglaDa} from './competencias';
import {useLadoDaTela} from './useLadoDaTela';

interface Props {
  aba: Aba;
  medias: readonly MediaLatencia[];
  /** Starts with 1. */
  stepAtual: number;
  onChange: (step: number) => void;
}

export function PassosDasCompetencias({aba, medias, stepAtual, onChange}: Props) {
  const {colors} = useTemaService();
  const lado = useLadoDaTela() / 10;
  const circulo = {width: lado, height: lado, borderRadius: lado / 2};
  return (
    <View accessibilityRole="tablist" style={styles.passos}>
      {medias.map((media, posicao) => {
        const step = posicao + 1;
        const flAtual = step === stepAtual;
        return (
          <TouchableOpacity
            key={step}
            accessibilityRole="tab"
            accessibilityLabel={`${step} ${siglaDa(media, aba)}`}
            aria-selected={flAtual}
            onPress={() => onChange(step)}
            style={styles.passo}>
            <View
              style={[
                styles.anel,
                flAtual ? {borderColor: readableColor(Colors.cello, colors)} : styles.outro,
              ]}>
              <View style={[styles.circulo, circulo]}>
                <SharedTextoSpanComponent maxFontSizeMultiplier={1.2} style={styles.numero}>
                  {step}
                </SharedTextoSpanComponent>
              </View>
            </View>
            <SharedTextoCaptionComponent>{siglaDa(media, aba)}</SharedTextoCaptionComponent>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  passos: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16},
  passo: {minWidth: 48, minHeight: 48, alignItems: 'center'},
  outro: {opacity: 0.3, borderColor: Colors.transparent},
  anel: {padding: 5, borderWidth: moderateScale(2), borderRadius: 100},
  circulo: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.cello},
  numero: {color: Colors.white, fontWeight: 'bold'},
});
