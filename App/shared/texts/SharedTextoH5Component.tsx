/*
 * Heading in Roboto of weight 500, without extra letter spacing.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoH5Component = createText('SharedTextoH5Component', {
  fontSize: Fonts.size.h5,
  fontFamily: Fonts.type.roboto,
  fontWeight: '500',
  letterSpacing: 0,
});
