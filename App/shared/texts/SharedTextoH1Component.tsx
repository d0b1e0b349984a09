/*
 * Heading in light Roboto, its letters drawn together by 1.5.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoH1Component = createText('SharedTextoH1Component', {
  fontSize: Fonts.size.h1,
  fontFamily: Fonts.type.robotoLight,
  letterSpacing: -1.5,
});
