import {StyleSheet, View} from 'react-native';

import {TouchableDebounce} from '../../../../shared/buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '../../../../shared/texts/SharedTextoSpanComponent';
import {Colors} from '../../../../theme/Colors';
import {Fonts} from '../../../../theme/Fonts';
import {moderateScale} from '../../../../theme/moderateScale';
import {useTemaService} from '../../../../theme/useTemaService';
import {formatarDia} from '../formatarDia';
import type {DiaAvaliacao} from './diasDaAvaliacao';

// A third of a small phone holds no longer words.
const MAIOR_LETRA = 1.3;

/** A day of the grid; green is the one with the student's booking. */
export function DiaDaAvaliacao({dia, onPress}: {dia: DiaAvaliacao; onPress: () => void}) {
  const {colors} = useTemaService();
  const {isDarkMode, surface, surfaceVariant, outline} = colors;
  const comum = isDarkMode ? surface : Colors.cello;
  const seloComum = isDarkMode ? surfaceVariant : Colors.doveGray;
  const {dtAvaliacao, vagasTotais, collapseClass} = dia;
  const data = formatarDia(dtAvaliacao, 'DD/MMM');
  const semana = formatarDia(dtAvaliacao, 'dddd');
  return (
    <TouchableDebounce
      onPress={onPress}
      accessibilityLabel={
        collapseClass ? `${vagasTotais} vagas ${data} ${semana}, seu agendamento` : undefined
      }
      style={[
        styles.dia,
        {backgroundColor: collapseClass ? Colors.green : comum},
        // The ground has nearly the same colour.
        isDarkMode && !collapseClass && {borderColor: outline},
      ]}>
      <View style={[styles.selo, {backgroundColor: collapseClass ? Colors.white : seloComum}]}>
        <SharedTextoSpanComponent
          maxFontSizeMultiplier={MAIOR_LETRA}
          style={[styles.vagas, {color: collapseClass ? Colors.green : Colors.white}]}>
          {vagasTotais} vagas
        </SharedTextoSpanComponent>
      </View>
      <SharedTextoSpanComponent maxFontSizeMultiplier={MAIOR_LETRA} style={styles.texto}>
        <SharedTextoSpanComponent maxFontSizeMultiplier={MAIOR_LETRA} style={styles.numero}>
          {formatarDia(dtAvaliacao, 'DD')}
        </SharedTextoSpanComponent>
        {formatarDia(dtAvaliacao, '/MMM')}
      </SharedTextoSpanComponent>
      <SharedTextoSpanComponent maxFontSizeMultiplier={MAIOR_LETRA} style={[styles.texto, styles.semana]}>
        {semana}
      </SharedTextoSpanComponent>
    </TouchableDebounce>
  );
}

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
  texto: {color: Colors.white, textAlign: 'center'},
  numero: {color: Colors.white, fontSize: moderateScale(Fonts.size.h5), fontWeight: 'bold'},
  semana: {fontSize: moderateScale(Fonts.size.small), letterSpacing: 0},
});
