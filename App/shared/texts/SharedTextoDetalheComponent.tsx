import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

/** What stands beside the main thing and has to be read: larger than a caption. */
export const SharedTextoDetalheComponent = criarTexto('SharedTextoDetalheComponent', {
  fontSize: Fonts.size.small,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.4,
  color: Colors.gray,
});
