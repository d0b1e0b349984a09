/*
 * Lays out a dark blue page: the logo band, then a panel with rounded upper corners that holds an
 * optional title and the children. The panel spans the page, while its content keeps to the
 * readable width.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {SharedTextoH6Component} from '@/shared/texts/SharedTextoH6Component';
import {Colors} from '@/theme/Colors';
import {FaixaLogo} from '../flow/FaixaLogo';

/**
 * Shared by frame and panel, so that no edge shows where the panel ends.
 */
const FUNDO = '#003D64';

export const PaginaEscura = ({titulo, children}: {titulo?: string; children: ReactNode}) => (
  <ScreenFrame isFullWidth fundo={FUNDO}>
    <FaixaLogo />
    <View style={styles.painel}>
      <View style={[readableWidth, styles.conteudo]}>
        {titulo && (
          <SharedTextoH6Component accessibilityRole="header" textAlign="center" style={styles.titulo}>
            {titulo}
          </SharedTextoH6Component>
        )}
        {children}
      </View>
    </View>
  </ScreenFrame>
);

/**
 * `flexGrow` lets the panel take up spare height when the content is short.
 */
const styles = StyleSheet.create({
  painel: {
    flexGrow: 1,
    marginTop: -10,
    padding: 20,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: FUNDO,
  },
  conteudo: {gap: 12},
  titulo: {color: Colors.white, fontWeight: 'bold'},
});
