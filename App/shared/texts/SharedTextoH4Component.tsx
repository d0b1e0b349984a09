/*
 * Heading in Roboto of normal weight, its letters slightly apart.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoH4Component = createText('SharedTextoH4Component', {
  fontSize: Fonts.size.h4,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.25,
});
