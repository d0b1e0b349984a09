/*
 * Draws a section with a title above whatever content it is given.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Text} from 'react-native-paper';

import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from './EspacoCalouroCores';
import {PADDING_HORIZONTAL} from './medidas';

interface Props {
  titulo: string;
  children: ReactNode;
}

/**
 * Just the title is padded at the sides. The children get the full width, so that a sideways list
 * can run to the edges; other content has to bring its own padding.
 */
export const EspacoCalouroSecao = ({titulo, children}: Props) => (
  <View style={styles.secao}>
    <Text accessibilityRole="header" maxFontSizeMultiplier={1.3} style={styles.titulo}>
      {titulo}
    </Text>
    {children}
  </View>
);

const styles = ScaledSheet.create({
  secao: {paddingVertical: 24},
  titulo: {
    paddingHorizontal: PADDING_HORIZONTAL,
    color: EspacoCalouroCores.branco,
    fontFamily: Fonts.type.montserratBold,
    fontSize: '32@ms',
    lineHeight: '38@ms',
  },
});
