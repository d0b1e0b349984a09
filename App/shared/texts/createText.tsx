/*
 * Builds text components from design values: each one scales its font size, picks its colour from
 * the theme and puts the caller's style last, so that it wins.
 */
import type {ComponentProps} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {Text} from 'react-native-paper';

import {moderateScale} from '@/theme/moderateScale';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';

interface TextProps extends Omit<ComponentProps<typeof Text>, 'style' | 'variant' | 'theme'> {
  textAlign?: TextStyle['textAlign'];
  fontFamily?: string;
  /** Made lighter or darker if the text would be hard to read. */
  cor?: string;
  isCaption?: boolean;
  /** A font size given here isn't adapted to the size of the screen. */
  style?: StyleProp<TextStyle>;
}

interface TextDesign {
  fontSize: number;
  fontFamily: string;
  letterSpacing: number;
  fontWeight?: TextStyle['fontWeight'];
  isCaption?: boolean;
}

/**
 * Call it at module level. Each call makes a new component type, so a call during rendering would
 * mount the text anew every time.
 */
export function createText(
  name: string,
  {fontSize, fontWeight = 'normal', isCaption: isCaptionByDesign, ...base}: TextDesign,
) {
  function SharedText({
    textAlign = 'left',
    fontFamily = base.fontFamily,
    isCaption = isCaptionByDesign,
    cor,
    style,
    ...props
  }: TextProps) {
    const {colors} = useTemaService();
    // A given cor wins over the caption colour. With neither, no colour is set and Paper's Text
    // keeps its own.
    const color = cor ? smallTextColor(cor, colors) : isCaption ? colors.caption : undefined;
    // base also holds the design's fontFamily, so it must come before the one the caller may have
    // chosen.
    const own = {...base, fontSize: moderateScale(fontSize), fontWeight, fontFamily, textAlign};
    return <Text {...props} style={[own, color && {color}, style]} />;
  }
  SharedText.displayName = name;
  return SharedText;
}
