/*
 * Explains the colours of the circles, in a row that wraps if the screen is too narrow.
 */
import {StyleSheet, View} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';

/**
 * These have to match the colours that corDoValor and situacaoEnade give. Amber is also their
 * answer for an unknown value, so not every amber step is really in progress.
 */
const legenda = [
  {cor: Colors.turquoise, texto: 'Concluido'},
  {cor: Colors.amber, texto: 'Em andamento'},
  {cor: Colors.radicalRed, texto: 'Pendente'},
];

export const LegendaDosPassos = () => (
  <View style={styles.legenda}>
    {legenda.map(({cor, texto}) => (
      <View key={texto} style={styles.item}>
        <View style={[styles.ponto, {backgroundColor: cor}]} />
        <SharedTextoCaptionComponent>{texto}</SharedTextoCaptionComponent>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  legenda: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 16, rowGap: 4},
  item: {flexDirection: 'row', alignItems: 'center', gap: 6},
  ponto: {width: 10, height: 10, borderRadius: 5},
});
