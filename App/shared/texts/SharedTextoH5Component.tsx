import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoH5Component = criarTexto('SharedTextoH5Component', {
  fontSize: Fonts.size.h5,
  fontFamily: Fonts.type.roboto,
  fontWeight: '500',
  letterSpacing: 0,
});
