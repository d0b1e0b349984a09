/*
 * Checks the edges of the time format: fractions are cut off, hours appear from 3600 on, and a
 * full day starts again at zero.
 */
import {humanizeVideoDuration} from './humanizeVideoDuration';

test.each([
  [0, '00:00'],
  [59.9, '00:59'],
  [3599, '59:59'],
  [3600, '01:00:00'],
  [86_399, '23:59:59'],
  [86_400, '00:00:00'],
])('%s seconds are written %s', (seconds, texto) => {
  expect(humanizeVideoDuration(seconds)).toBe(texto);
});
