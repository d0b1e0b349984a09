/*
 * Checks that `readableColor` changes colours only in the dark scheme, where dark ones become
 * white, the red is lightened and bright ones stay.
 */
import {Colors} from './Colors';
import {colorScheme} from './colorScheme';
import {readableColor} from './readableColor';

test.each([
  [Colors.cello, Colors.white],
  [Colors.doveGray, Colors.white],
  [Colors.blackOpacity50, Colors.white],
  [Colors.persianRed, 'rgb(255, 84, 80)'],
  [Colors.amber, Colors.amber],
  [Colors.green, Colors.green],
])('%s on a dark ground: %s; on a light one it stays', (cor, noEscuro) => {
  expect(readableColor(cor, colorScheme(2))).toBe(noEscuro);
  expect(readableColor(cor, colorScheme(1))).toBe(cor);
});
