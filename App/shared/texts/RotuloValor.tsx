/*
 * Shows a bold label and its value as one text, so that they wrap together.
 */
import {StyleSheet} from 'react-native';

import type {Codigo} from '@/api/types';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

/**
 * No space is put between them, so rotulo has to end with one.
 */
export const RotuloValor = ({rotulo, valor}: {rotulo: string; valor?: Codigo | null}) => (
  <SharedTextoSpanComponent>
    <SharedTextoSpanComponent style={styles.rotulo}>{rotulo}</SharedTextoSpanComponent>
    {valor}
  </SharedTextoSpanComponent>
);

const styles = StyleSheet.create({rotulo: {fontWeight: 'bold'}});
