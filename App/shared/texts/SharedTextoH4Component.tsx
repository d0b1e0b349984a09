import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoH4Component = criarTexto('SharedTextoH4Component', {
  fontSize: Fonts.size.h4,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.25,
});
