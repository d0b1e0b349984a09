import {Fonts} from '../../theme/Fonts';
import {criarTexto} from './SharedTexto';

export const SharedTextoCaptionComponent = criarTexto('SharedTextoCaptionComponent', {
  fontSize: Fonts.size.caption,
  fontFamily: Fonts.type.roboto,
  letterSpacing: 0.4,
  flLegenda: true,
});
