/*
 * Heading in Roboto of weight 500, its letters slightly apart.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoH6Component = createText('SharedTextoH6Component', {
  fontSize: Fonts.size.h6,
  fontFamily: Fonts.type.roboto,
  fontWeight: '500',
  letterSpacing: 0.15,
});
