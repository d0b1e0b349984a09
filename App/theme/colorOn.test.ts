/*
 * Checks that `colorOn` gives white text on dark grounds and black text on light ones.
 */
import {colorOn} from './colorOn';
import {Colors} from './Colors';

test.each([
  [Colors.cello, Colors.white],
  [Colors.wisteria, Colors.white],
  [Colors.jellyBeanLight, Colors.black],
  [Colors.amber, Colors.black],
  [Colors.corRespondida, Colors.black],
])('on the ground %s texts are %s', (fundo, texto) => expect(colorOn(fundo)).toBe(texto));
