/*
 * Shows a notice as a row: an icon beside a bold title and smaller text. The caller supplies all
 * three, and no press handler is set.
 */
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {TextoPequeno} from '../../TextoPequeno';

interface Props {
  icone: string;
  titulo: string;
  texto: string;
}

export function AvisoDoAtendimento({icone, titulo, texto}: Props) {
  const {colors} = useTemaService();
  // The icon follows the theme, taking onPrimary in dark mode and the fixed cello colour
  // otherwise.
  return (
    <SharedContainerListagemComponent containerStyle={styles.linha}>
      <SharedIconComponent name={icone} color={colors.isDarkMode ? colors.onPrimary : Colors.cello} />
      <View style={styles.textos}>
        <SharedTextoSpanComponent style={styles.titulo}>{titulo}</SharedTextoSpanComponent>
        <TextoPequeno>{texto}</TextoPequeno>
      </View>
    </SharedContainerListagemComponent>
  );
}

/**
 * textos fills the width beside the icon, so long text wraps inside the row.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 14},
  textos: {flex: 1, gap: 4},
  titulo: {fontWeight: 'bold'},
});
