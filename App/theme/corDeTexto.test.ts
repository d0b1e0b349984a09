/*
 * Checks that `corDeTexto` darkens light colours on a light ground, keeping their hue, and turns a
 * dark one white on a dark ground.
 */
import {Colors} from './Colors';
import {corDeTexto} from './corDeTexto';
import {temaCores} from './temaCores';

test.each([
  [Colors.amber, 'rgb(140, 108, 0)', Colors.amber],
  [Colors.green, 'rgb(15, 130, 54)', Colors.green],
  [Colors.cello, Colors.cello, Colors.white],
])('text of the colour %s is %s on a light ground and %s on a dark one', (cor, noClaro, noEscuro) => {
  expect(corDeTexto(cor, temaCores(1))).toBe(noClaro);
  expect(corDeTexto(cor, temaCores(2))).toBe(noEscuro);
});
