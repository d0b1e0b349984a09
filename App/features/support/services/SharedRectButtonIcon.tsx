/*
 * Draws a coloured tile with an icon above a centred title. The tile's background is settled
 * first, and the colour of icon and title follows from it, so they suit the background in both
 * themes. The grid that uses the tile decides its width.
 */
import {StyleSheet} from 'react-native';

import {hyphenate} from '@/core/texts/hyphenate';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {colorOn} from '@/theme/colorOn';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  titulo: string;
  backgroundColor: string;
  iconName: string;
  /**
   * A percentage text such as '48%', used as the flex basis; the number 48 wouldn't compile.
   */
  largura: `${number}%`;
  onPress: () => void;
}

export function SharedRectButtonIcon({titulo, backgroundColor, iconName, largura, onPress}: Props) {
  const {colors} = useTemaService();
  // In dark mode the theme's surface replaces the tile's own colour, so all tiles look alike
  // there.
  const fundo = colors.isDarkMode ? colors.surface : backgroundColor;
  // Must be taken from fundo, not from backgroundColor, which isn't what dark mode shows. The
  // accessibility label, in turn, uses the plain title and not the hyphenated text.
  const color = colorOn(fundo);
  return (
    <TouchableDebounce
      accessibilityLabel={titulo}
      onPress={onPress}
      style={[styles.tile, {flexBasis: largura, backgroundColor: fundo}]}>
      <SharedIconComponent name={iconName} size={moderateScale(25)} color={color} />
      <SharedTextoBody1Component
        textAlign="center"
        android_hyphenationFrequency="full"
        style={[styles.titulo, {color}]}>
        {hyphenate(titulo)}
      </SharedTextoBody1Component>
    </TouchableDebounce>
  );
}

/**
 * Since tiles may grow beyond their basis, the tiles of a row share its leftover width.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    minHeight: moderateScale(110),
    alignItems: 'center',
    gap: 6,
    padding: 6,
    borderRadius: 5,
  },
  // Without `maxWidth` a word wider than the tile wouldn't be hyphenated.
  titulo: {maxWidth: '100%', letterSpacing: 0, ...Fonts.size.set(12)},
});
