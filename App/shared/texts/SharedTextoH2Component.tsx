import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoH2Component = criarTexto('SharedTextoH2Component', {
  fontSize: Fonts.size.h2,
  fontFamily: Fonts.type.robotoLight,
  letterSpacing: -0.5,
});
