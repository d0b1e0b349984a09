/*
 * Draws the front and back of a student's card as base64 JPEG pictures. The main colour is derived
 * from the user code, so it differs between accounts but stays the same for one.
 */
import type {DadosCarteirinha} from '../../../App/api/main/lyceum/conclusaoTypes.ts';
import type {Answers} from '../../call.ts';
import {jpeg} from '../../jpeg.ts';
import {hsl, hueOf, inside, type Painter} from '../../pictures.ts';
import {state} from '../../state.ts';

/** Turned by 270 degrees, as the app requests it: `x` goes up the card, `y` to the right. */
const picture = (paint: Painter) => jpeg(640, 1016, (x, y) => paint(1 - x, 1 - y)).toString('base64');

const carteirinha = state<DadosCarteirinha>('carteirinha', ({conta: {cdUsuario}}) => {
  const cor = hsl(hueOf(cdUsuario), 0.6, 0.35);
  return {
    imagemFrente: picture((x, y) => {
      if (x > 0.78) return cor;
      // The factor 1.6 is close to 1016 / 640, so equal distances in `x` and `y` have about equal
      // length on the card.
      if (inside(x, y * 1.6, 0.47, 1.3, 0.11) || inside(x, y * 1.6, 0.2, 1.3, 0.17)) return [150, 110, 90];
      const isLine = Math.abs(x - 0.6) < 0.03 || Math.abs(x - 0.45) < 0.015 || Math.abs(x - 0.35) < 0.015;
      return isLine && y > 0.08 && y < 0.6 ? [60, 60, 60] : [245, 245, 245];
    }),
    imagemVerso: picture((x, y) => {
      if (x > 0.75 && x < 0.92) return [40, 40, 40];
      // `y` is cut into 127 strips, and two of each five are dark: strips 20 and 21 are, 22 to 24
      // are not.
      const isBar = x > 0.15 && x < 0.4 && y > 0.15 && y < 0.85 && Math.floor(y * 127) % 5 < 2;
      return isBar ? [20, 20, 20] : cor;
    }),
  };
});

export default {
  getCarteirinha: ({of}) => of(carteirinha),
} satisfies Answers<'MainApi'>;
