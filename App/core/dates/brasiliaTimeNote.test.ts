import {brasiliaTimeNote} from './brasiliaTimeNote';

const SAO_PAULO = 180;
const MANAUS = 240;

test.each([
  ['2026-03-10T23:59:00', SAO_PAULO, ''],
  ['2026-03-10T23:59:00', MANAUS, ' (Horário de Brasília)'],
  // São Paulo still had summer time.
  ['2018-12-01T23:59:00', SAO_PAULO, ' (Horário de Brasília)'],
  [null, MANAUS, ''],
])('%s, on a phone %i minutes behind UTC: "%s"', (value, offset, expected) => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
  expect(brasiliaTimeNote(value)).toBe(expected);
});
