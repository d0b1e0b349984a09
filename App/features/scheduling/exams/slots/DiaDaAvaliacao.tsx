/*
 * Draws one day as a tile that can be tapped: a badge with the number of places, then the date and
 * the weekday. The day's data decides the look in two steps: first the backgrounds of tile and
 * badge are picked from the booking mark and the appearance, then the text colours are worked out
 * from those backgrounds. The tile keeps no state of its own, and a tap is passed straight to the
 * parent.
 */
import {StyleSheet, View} from 'react-native';

import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import {formatarDia} from '../formatarDia';
import type {DiaAvaliacao} from './diasDaAvaliacao';

// Larger words wouldn't fit, because a tile is only a third of the screen wide.
const MAIOR_LETRA = 1.3;

export function DiaDaAvaliacao({dia, onPress}: {dia: DiaAvaliacao; onPress: () => void}) {
  const {colors} = useTemaService();
  const {isDarkMode, surface, surfaceVariant, outline} = colors;
  const {dtAvaliacao, vagasTotais, collapseClass} = dia;
  // These two colours are for a day without a booking that can be cancelled. They differ from each
  // other in both appearances, so that the badge stands out from the tile.
  const comum = isDarkMode ? surface : Colors.cello;
  const seloComum = isDarkMode ? surfaceVariant : Colors.doveGray;
  // The booking mark wins over the appearance: a marked day is green with a white badge in light
  // and dark alike.
  const fundo = collapseClass ? Colors.green : comum;
  const fundoDoSelo = collapseClass ? Colors.white : seloComum;
  // Shared by the texts that lie directly on the tile. The badge text lies on `fundoDoSelo`
  // instead and needs its own `colorOn`.
  const cor = {color: colorOn(fundo)};
  // Used for the spoken label alone. The visible date is formatted in two pieces, 'DD' and '/MMM',
  // so that the day number can be larger and bold.
  const data = formatarDia(dtAvaliacao, 'DD/MMM');
  const semana = formatarDia(dtAvaliacao, 'dddd');
  return (
    <TouchableDebounce
      onPress={onPress}
      // Always set: if it were removed, Android's screen reader would go on reading the old label.
      accessibilityLabel={`${vagasTotais} vagas ${data} ${semana}${collapseClass ? ', seu agendamento' : ''}`}
      style={[
        styles.dia,
        {backgroundColor: fundo},
        // In the dark appearance the tile has nearly the same colour as the background.
        isDarkMode && !collapseClass && {borderColor: outline},
      ]}>
      <View style={[styles.selo, {backgroundColor: fundoDoSelo}]}>
        <SharedTextoSpanComponent
          maxFontSizeMultiplier={MAIOR_LETRA}
          style={[styles.vagas, {color: colorOn(fundoDoSelo)}]}>
          {vagasTotais} vagas
        </SharedTextoSpanComponent>
      </View>
      <SharedTextoSpanComponent maxFontSizeMultiplier={MAIOR_LETRA} style={[styles.texto, cor]}>
        <SharedTextoSpanComponent maxFontSizeMultiplier={MAIOR_LETRA} style={[styles.numero, cor]}>
          {formatarDia(dtAvaliacao, 'DD')}
        </SharedTextoSpanComponent>
        {formatarDia(dtAvaliacao, '/MMM')}
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent
        maxFontSizeMultiplier={MAIOR_LETRA}
        style={[styles.texto, styles.semana, cor]}>
        {semana}
      </SharedTextoSpanComponent>
    </TouchableDebounce>
  );
}

/**
 * The border is 1 wide even while transparent, so the outline of the dark appearance changes its
 * colour without shifting the content.
 */
const styles = StyleSheet.create({
  dia: {
    flex: 1,
    minHeight: 100,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
    padding: 7,
    alignItems: 'center',
    gap: 4,
  },
  selo: {borderRadius: 10, paddingHorizontal: 8, paddingVertical: 2},
  vagas: {fontSize: moderateScale(Fonts.size.small), letterSpacing: 0},
  texto: {textAlign: 'center'},
  numero: {fontSize: moderateScale(Fonts.size.h5), fontWeight: 'bold'},
  semana: {fontSize: moderateScale(Fonts.size.small), letterSpacing: 0},
});
