/*
 * Lays out a light page: the logo band, then a panel of readable width that holds the children.
 * Frame and panel share the theme's surface colour.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {readableWidth} from '@/shared/screens/readableWidth';
import {ScreenFrame} from '@/shared/screens/ScreenFrame';
import {useTemaService} from '@/theme/useTemaService';
import {FaixaLogo} from '../flow/FaixaLogo';

export function PaginaClara({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  return (
    <ScreenFrame isFullWidth fundo={colors.surface}>
      <FaixaLogo />
      <View style={[readableWidth, styles.painel, {backgroundColor: colors.surface}]}>{children}</View>
    </ScreenFrame>
  );
}

/**
 * The negative margin pulls the panel 10 points up, over the lower edge of the band.
 */
const styles = StyleSheet.create({
  painel: {marginTop: -10, padding: 16, borderRadius: 8, gap: 12},
});
