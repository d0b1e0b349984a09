/*
 * Body text in Roboto, with its letters set slightly apart.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoBody1Component = createText('SharedTextoBody1Component', {
  fontSize: Fonts.size.body1,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.5,
});
