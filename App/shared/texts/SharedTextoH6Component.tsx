import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoH6Component = criarTexto('SharedTextoH6Component', {
  fontSize: Fonts.size.h6,
  fontFamily: Fonts.type.roboto,
  fontWeight: '500',
  letterSpacing: 0.15,
});
