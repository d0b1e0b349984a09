/*
 * Checks `corLegivel` in both appearances: on a dark ground dark colours become white, the red is
 * lightened and bright colours stay unchanged.
 */
import {Colors} from './Colors';
import {corLegivel} from './corLegivel';
import {temaCores} from './temaCores';

test.each([
  [Colors.cello, Colors.white],
  [Colors.doveGray, Colors.white],
  [Colors.blackOpacity50, Colors.white],
  [Colors.persianRed, 'rgb(255, 84, 80)'],
  [Colors.amber, Colors.amber],
  [Colors.green, Colors.green],
])('%s on a dark ground: %s; on a light one it stays', (cor, noEscuro) => {
  expect(corLegivel(cor, temaCores(2))).toBe(noEscuro);
  expect(corLegivel(cor, temaCores(1))).toBe(cor);
});
