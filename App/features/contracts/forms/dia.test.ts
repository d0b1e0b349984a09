/*
 * Checks that the stored forms of a date are read as the intended day, that a typed day survives
 * being sent and read again, and that age changes on the birthday itself.
 */
import {anosDesde, dia, inicioDoDia} from './dia';

it.each([
  ['1980-05-10', '10/05/1980'],
  ['1980-05-10T00:00:00.000Z', '10/05/1980'],
  ['1980-05-10T00:00:00', '10/05/1980'],
  [Date.UTC(1980, 4, 10), '10/05/1980'],
  ['1980-05-10T03:00:00.000Z', '10/05/1980'],
  ['1980-05-11T01:30:00.000Z', '10/05/1980'],
  ['10/05/1980', '10/05/1980'],
  ['', ''],
  ['maio', ''],
  [null, ''],
])('reads %s as the day %s', (valor, esperado) => expect(dia(valor)).toBe(esperado));

it('sends a typed day as one that is read as the same day', () =>
  expect(dia(inicioDoDia('10/05/1980'))).toBe('10/05/1980'));

it('counts a year from the birthday on', () => {
  // Noon UTC falls on 10 March in São Paulo too, so the second birthday is still one day ahead.
  jest.useFakeTimers({now: Date.parse('2026-03-10T12:00:00Z')});
  expect(['10/03/2008', '11/03/2008'].map(anosDesde)).toEqual([18, 17]);
});
