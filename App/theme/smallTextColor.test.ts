/*
 * Checks that `smallTextColor` darkens light colours on a light ground, and on a dark ground keeps
 * them but turns a dark one white.
 */
import {Colors} from './Colors';
import {colorScheme} from './colorScheme';
import {smallTextColor} from './smallTextColor';

test.each([
  [Colors.amber, 'rgb(140, 108, 0)', Colors.amber],
  [Colors.green, 'rgb(15, 130, 54)', Colors.green],
  [Colors.cello, Colors.cello, Colors.white],
])('text of the colour %s is %s on a light ground and %s on a dark one', (cor, noClaro, noEscuro) => {
  expect(smallTextColor(cor, colorScheme(1))).toBe(noClaro);
  expect(smallTextColor(cor, colorScheme(2))).toBe(noEscuro);
});
