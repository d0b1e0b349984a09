/*
 * Caption text, in the theme's caption colour unless the caller gives another.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoCaptionComponent = createText('SharedTextoCaptionComponent', {
  fontSize: Fonts.size.caption,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.4,
  isCaption: true,
});
