/*
 * Heading in light Roboto, its letters drawn together by 0.5.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoH2Component = createText('SharedTextoH2Component', {
  fontSize: Fonts.size.h2,
  fontFamily: Fonts.type.robotoLight,
  letterSpacing: -0.5,
});
