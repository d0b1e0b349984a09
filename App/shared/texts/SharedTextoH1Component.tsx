import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoH1Component = criarTexto('SharedTextoH1Component', {
  fontSize: Fonts.size.h1,
  fontFamily: Fonts.type.robotoLight,
  letterSpacing: -1.5,
});
