/*
 * Draws the four steps of the registration as numbered circles joined by bars, with a caption
 * under each. The only input is `etapaAtual`; colours follow from comparing it with a step's
 * position, and sizes from the window width. Nothing is stored, so a new step or a rotated screen
 * is just another render.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {DeviceInfoService} from '@/core/device/DeviceInfoService';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

/**
 * Each text is also the React key of its step, so no two may be equal.
 */
const ETAPAS = [
  'Iniciar\ninscrição',
  'Escolher forma de ingresso',
  'Complementar meus dados',
  'Fazer\nmatrícula',
];
const ALCANCADA = 'green';
const POR_VIR = '#F2F2F2';
const MAIOR_CIRCULO = 64;

export function CadastroStepsComponent({etapaAtual}: {etapaAtual: number}) {
  const {colors} = useTemaService();
  // A tenth of the width, up to the maximum: 40 in a window of 400, and 64 from 640 upwards.
  const circulo = Math.min(useWindowDimensions().width / 10, MAIOR_CIRCULO);
  const isTablet = DeviceInfoService.create().isTablet;
  return (
    <View style={styles.linha}>
      {ETAPAS.map((texto, posicao) => {
        // Positions start at 0 and the printed numbers at 1, so with `etapaAtual` 2 the circles 1
        // and 2 are reached. The bar before a circle shares its colour.
        const flAlcancada = etapaAtual > posicao;
        const backgroundColor = flAlcancada ? ALCANCADA : POR_VIR;
        const color = flAlcancada ? readableColor(Colors.jellyBean, colors) : colors.caption;
        return (
          <View key={texto} style={styles.etapa}>
            {posicao > 0 && (
              <View
                style={[styles.barra, {backgroundColor, top: circulo / 2 - 3, marginHorizontal: circulo / 2}]}
              />
            )}
            <View
              style={[
                styles.circulo,
                {backgroundColor, width: circulo, height: circulo, borderRadius: circulo / 2},
              ]}>
              <SharedTextoCaptionComponent
                maxFontSizeMultiplier={1.3}
                style={[styles.numero, {color: colorOn(backgroundColor)}]}>
                {posicao + 1}
              </SharedTextoCaptionComponent>
            </View>
            <SharedTextoCaptionComponent
              // In larger text, "Complementar" would be broken in the middle of the word.
              maxFontSizeMultiplier={1.3}
              textAlign="center"
              style={[styles.legenda, {color}, !isTablet && styles.legendaEstreita]}>
              {texto}
            </SharedTextoCaptionComponent>
          </View>
        );
      })}
    </View>
  );
}

/**
 * `barra` spans from the centre of the former step to the centre of its own, and the margins of
 * half a circle cut it back to the edges. Its top is half a circle minus half its height: for a
 * circle of 40 it lies from 17 to 23, around the centre at 20.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', marginVertical: 16},
  etapa: {flex: 1, alignItems: 'center', gap: 4},
  // Reaches back to the previous circle.
  barra: {position: 'absolute', left: '-50%', right: '50%', height: 6},
  circulo: {alignItems: 'center', justifyContent: 'center'},
  legenda: {paddingHorizontal: 3},
  numero: {fontWeight: 'bold'},
  legendaEstreita: {maxWidth: 100},
});
