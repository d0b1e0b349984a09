/*
 * Checks the colours of the bar on both sides of each limit and the fallback for an unknown
 * status.
 */
import {Colors} from '@/theme/Colors';
import {corDoPercentual, getStatus} from './aspectoDoAcompanhamento';

const {geraldine, yellowGreen, energyYellow, tundora, cello} = Colors;

test.each([
  [0, geraldine],
  [24, geraldine],
  [25, yellowGreen],
  [49, yellowGreen],
  [50, energyYellow],
  [74, energyYellow],
  [75, yellowGreen],
  [100, yellowGreen],
])('a bar of %d %% is %s', (percentual, cor) => expect(corDoPercentual(percentual)).toBe(cor));

// The known status beside it shows that the fallback does not replace real entries.
test('a status that is not known has no words', () => {
  expect(getStatus('OUTRO')).toEqual({dsStatus: '', color: tundora});
  expect(getStatus('ENCERRADO')).toEqual({dsStatus: 'Encerrado', color: cello});
});
