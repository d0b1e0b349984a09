/*
 * Gives the steps, the placeholder and the error message the same coloured panel with rounded
 * upper corners.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {readableWidth} from '@/shared/screens/readableWidth';
import {COR_DO_PAINEL} from './corDoPainel';

/** The menu above overlaps the upper part. */
export const PainelDasEtapas = ({children}: {children: ReactNode}) => (
  <View style={styles.painel}>
    <View style={readableWidth}>{children}</View>
  </View>
);

/**
 * `paddingTop` must exceed the menu's overlap: 64 less 56 leaves 8 below it.
 */
const styles = StyleSheet.create({
  painel: {
    flexGrow: 1,
    backgroundColor: COR_DO_PAINEL,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    paddingTop: 64,
    paddingHorizontal: 16,
    paddingBottom: 32,
  },
});
