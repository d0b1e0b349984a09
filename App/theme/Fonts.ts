/*
 * Gathers the app's font families, sizes and ready text styles in one object. The first import
 * runs only for its side effect, which in the browser registers the font files. The styles join a
 * family from `type` with a size from `size` and are scaled once, when this module loads, so a
 * later change of the window leaves them as they are. `size.set` and `size.from` instead scale at
 * each call.
 */
import './textFonts';

import type {TextStyle} from 'react-native';

import {Colors} from './Colors';
import {moderateScale} from './moderateScale';
import {Spacing} from './Spacing';

/**
 * In the browser a name must equal the family registered in `textFonts.web.ts`, or the text falls
 * back to another font.
 */
const type = {
  base: 'Avenir-Book',
  bold: 'Avenir-Black',
  roboto: 'Roboto-Regular',
  robotoBold: 'Roboto-Bold',
  robotoBoldItalic: 'Roboto-BoldItalic',
  robotoLight: 'Roboto-Light',
  robotoLightItalic: 'Roboto-LightItalic',
  robotoMedium: 'Roboto-Medium',
  robotoMediumItalic: 'Roboto-MediumItalic',
  robotoThin: 'Roboto-Thin',
  robotoThinItalic: 'Roboto-ThinItalic',
  montserrat: 'Montserrat-Regular',
  montserratLight: 'Montserrat-Light',
  montserratMedium: 'Montserrat-Medium',
  montserratSemiBold: 'Montserrat-SemiBold',
  montserratBold: 'Montserrat-Bold',
  montserratExtraBold: 'Montserrat-ExtraBold',
  montserratThin: 'Montserrat-Thin',
  onest: 'Onest',
  inter: 'Inter-Font',
  interItalic: 'Inter-Italic',
};

/**
 * Takes `base` and `bold` out, so that `family` offers no style for them; they remain in `type`.
 */
const {base: _base, bold: _bold, ...usedTypes} = type;
const family = Object.fromEntries(
  Object.entries(usedTypes).map(([key, fontFamily]) => [key, {fontFamily}]),
) as Record<keyof typeof usedTypes, {fontFamily: string}>;

/** As designed for a phone: pass them through `moderateScale`, which adapts them to the screen. */
const size = {
  h1: 34,
  h2: 30,
  h3: 26,
  h4: 24,
  h5: 20,
  h6: 18,
  s1: 15,
  s2: 15,
  body1: 14,
  body2: 14,
  caption: 12,
  input: 16,
  button: 14,
  title: 24,
  titleSmall: 18,
  link: 16,
  contentTitle: 16,
  regular: 14,
  medium: 13,
  small: 12,
  tiny: 10,
  extraTiny: 9,
  extraVeryTiny: 8,
  montserratTitle: 19,
  botoes: 12,
  from: Spacing.fontSize,
  // Takes a design size, whereas `from` multiplies its argument by 9 first: `from(2)` equals
  // `set(18)`.
  set: (n: number) => ({fontSize: moderateScale(n)}),
};

/**
 * On a window whose short side is 720, size 14 becomes 14 + (28 - 14) * 0.25 = 17.5.
 */
const text = (fontFamily: string, fontSize: number) => ({fontFamily, fontSize: moderateScale(fontSize)});
const bold = {fontWeight: 'bold'} satisfies TextStyle;

const style = {
  h1: text(type.roboto, size.h1),
  h2: text(type.roboto, size.h2),
  h3: text(type.roboto, size.h3),
  h4: text(type.montserrat, size.h4),
  h5: text(type.robotoBold, size.h5),
  h6: text(type.montserratBold, size.h6),
  normal: text(type.roboto, size.regular),
  button: text(type.roboto, size.button),
  small: text(type.roboto, size.small),
  tiny: text(type.roboto, size.tiny),
  extraTiny: text(type.roboto, size.extraTiny),
  contentTitle: text(type.roboto, size.contentTitle),
  description: text(type.roboto, size.medium),
  info: text(type.robotoLight, size.medium),
  title: text(type.robotoBold, size.regular),
  header_title: {fontFamily: type.montserrat, ...bold, color: Colors.white, ...Spacing.fontSize(2)},
  onest: family.onest,
};

const helpers = {
  textCenter: {textAlign: 'center'},
  textLeft: {textAlign: 'left'},
  textRight: {textAlign: 'right'},
  justified: {textAlign: 'justify'},
  bold,
  /** Bold in spite of its name. */
  w100: bold,
} satisfies Record<string, TextStyle>;

export const Fonts = {type, family, size, style, helpers};
