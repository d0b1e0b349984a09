/*
 * Shows the title of the class and, if it has one, its description, cut to two lines until the
 * student opens it. The layout event measures the text as drawn, and that height decides whether
 * the toggle appears.
 */
import {useState} from 'react';
import {type LayoutChangeEvent, PixelRatio, StyleSheet, View} from 'react-native';

import {capitalize} from '@/core/texts/names';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useTemaService} from '@/theme/useTemaService';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {getTitulo} from '../state/getTitulo';

/**
 * Used both as the style's line height and as the unit of the measurement, so the two can't drift
 * apart.
 */
const ALTURA_DA_LINHA = 20;

export function TituloDaAula({data}: {data?: DadosAulaPlayer}) {
  const {colors} = useTemaService();
  const [textShown, setTextShown] = useState(false);
  // Set from the measured height. At font scale 1 the limit is 1.5 * 20 = 30 points: one line (20)
  // stays below it, two lines (40) exceed it. Opening the text only makes it higher, so the button
  // to close it remains.
  const [lengthMore, setLengthMore] = useState(false);
  // Without data the description is undefined, and only the title is drawn.
  const {descricaoAula} = data?.aula ?? {};
  const color = colors.onSurface;

  // Browsers don't report the number of lines.
  const onLayout = ({nativeEvent: {layout}}: LayoutChangeEvent) =>
    setLengthMore(layout.height > 1.5 * ALTURA_DA_LINHA * PixelRatio.getFontScale());
  return (
    <View>
      <SharedTextoSpanComponent accessibilityRole="header" style={[styles.titulo, {color}]}>
        {capitalize(getTitulo(data))}
      </SharedTextoSpanComponent>
      {descricaoAula ? (
        <SharedTextoSpanComponent
          numberOfLines={textShown ? undefined : 2}
          onLayout={onLayout}
          style={[styles.descricao, {color}]}>
          {descricaoAula}
        </SharedTextoSpanComponent>
      ) : null}
      {lengthMore && (
        <SharedTextoSpanComponent
          role="button"
          onPress={() => setTextShown(!textShown)}
          style={[styles.mais, {color}]}>
          {textShown ? 'ler menos...' : 'ler mais...'}
        </SharedTextoSpanComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  titulo: {fontWeight: 'bold'},
  descricao: {marginTop: 4, lineHeight: ALTURA_DA_LINHA},
  mais: {alignSelf: 'flex-start', paddingVertical: 12, textDecorationLine: 'underline'},
});
