import {StyleSheet} from 'react-native';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import type {Linha} from './linhasDaIndicacao';

export const RotulosComValores = ({linhas}: {linhas: readonly Linha[]}) =>
  linhas.map(([rotulo, valor]) => (
    <SharedTextoSpanComponent key={rotulo}>
      <SharedTextoSpanComponent style={styles.rotulo}>{rotulo}</SharedTextoSpanComponent>
      {valor}
    </SharedTextoSpanComponent>
  ));

const styles = StyleSheet.create({rotulo: {fontWeight: 'bold'}});
