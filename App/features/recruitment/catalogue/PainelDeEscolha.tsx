/*
 * Frames its children in a coloured, rounded panel of readable width.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {readableWidth} from '@/shared/screens/readableWidth';
import {Colors} from '@/theme/Colors';

export const PainelDeEscolha = ({children}: {children: ReactNode}) => (
  <View style={[readableWidth, styles.margem]}>
    <View style={styles.painel}>{children}</View>
  </View>
);

/**
 * The negative margin pulls the panel 32 up over the element before it; `FaixaDaInscricao` leaves
 * that much room at its lower edge.
 */
const styles = StyleSheet.create({
  margem: {paddingHorizontal: 16, marginTop: -32},
  painel: {
    backgroundColor: Colors.robinEggBlue,
    borderRadius: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
});
