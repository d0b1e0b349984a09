import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoBody1Component = criarTexto('SharedTextoBody1Component', {
  fontSize: Fonts.size.body1,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.5,
});
