import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoSpanComponent = criarTexto('SharedTextoSpanComponent', {
  fontSize: Fonts.size.body1,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.5,
});
