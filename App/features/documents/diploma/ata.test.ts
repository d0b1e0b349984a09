/*
 * Checks exigeAta on both sides of its first day, by São Paulo's calendar; missing or unreadable
 * dates require no minutes.
 */
import {exigeAta} from './ata';

test.each([
  ['2020-11-02', false],
  ['2020-11-02T23:59:59', false],
  // Still the 2nd in São Paulo.
  ['2020-11-03T02:59:00Z', false],
  ['2020-11-03', true],
  ['2020-11-03T00:00:00', true],
  [Date.UTC(2021, 2, 15), true],
  ['sem data', false],
  [null, false],
])('a diploma registered on %p needs signed minutes: %p', (dtRegistroDiploma, value) => {
  expect(exigeAta(dtRegistroDiploma)).toBe(value);
});
