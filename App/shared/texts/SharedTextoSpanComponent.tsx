/*
 * Has the same design values as SharedTextoBody1Component, but is defined separately.
 */
import {Fonts} from '@/theme/Fonts';
import {createText} from './createText';

export const SharedTextoSpanComponent = createText('SharedTextoSpanComponent', {
  fontSize: Fonts.size.body1,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.5,
});
