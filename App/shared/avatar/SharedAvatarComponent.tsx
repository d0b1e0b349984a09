/*
 * Draws a round avatar: the image if there is an address, otherwise the letters of `dsLabel`. The
 * size is scaled to the screen in both cases, while `style` affects only the variant with letters.
 */
import type {StyleProp, TextStyle} from 'react-native';
import {StyleSheet} from 'react-native';
import {Avatar} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';

export interface SharedAvatarProps {
  dsUrlImagem?: string;
  dsLabel?: string;
  size?: number;
  flMiniAvatar?: boolean;
  style?: StyleProp<TextStyle>;
}

export function SharedAvatarComponent({
  dsUrlImagem,
  dsLabel = '',
  size = 35,
  flMiniAvatar = false,
  style = styles.label,
}: SharedAvatarProps) {
  const diameter = moderateScale(size);
  if (dsUrlImagem) return <Avatar.Image size={diameter} source={{uri: dsUrlImagem}} />;

  // The colour goes to the letters and the rest of the style to the circle. A style from the
  // caller replaces the default outline instead of adding to it; one without a colour gets white
  // letters.
  const {color = Colors.white, ...look} = StyleSheet.flatten(style) ?? {};
  // A line as high as the circle centres the letters vertically. Their size depends on
  // `flMiniAvatar` alone, not on `size`.
  const letters = {
    fontSize: moderateScale(flMiniAvatar ? 12 : 32),
    lineHeight: diameter,
    top: -moderateScale(2),
    color,
  };
  return (
    <Avatar.Text
      size={diameter}
      label={dsLabel}
      style={look}
      labelStyle={letters}
      // The circle doesn't grow with the phone's text size either.
      maxFontSizeMultiplier={1}
    />
  );
}

const styles = StyleSheet.create({
  label: {
    backgroundColor: Colors.transparent,
    borderWidth: 1,
    borderColor: Colors.white,
    color: Colors.white,
  },
});
