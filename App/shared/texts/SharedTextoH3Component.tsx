import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoH3Component = criarTexto('SharedTextoH3Component', {
  fontSize: Fonts.size.h3,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0,
});
