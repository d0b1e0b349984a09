/*
 * Heading in Roboto of normal weight, without extra letter spacing.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoH3Component = createText('SharedTextoH3Component', {
  fontSize: Fonts.size.h3,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0,
});
