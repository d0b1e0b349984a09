import {dateUtil} from './dateUtil';
import {instantOf} from './saoPaulo';

const dates = dateUtil();
const now = '2025-03-10T12:00:00Z';

beforeEach(() => jest.useFakeTimers({now: new Date(now)}));
afterEach(() => jest.useRealTimers());

test.each([
  ['winter time', '2025-03-10T01:30Z', '09/03/2025 22:30:00'],
  ['summer time, until 2019', '2018-12-01T02:30:00.000Z', '01/12/2018 00:30:00'],
  ['an offset without a colon', '2025-03-10T01:30:15.123+0200', '09/03/2025 20:30:15'],
  ['no offset: the clock in São Paulo', '2025-03-10T08:05:00', '10/03/2025 08:05:00'],
  ['no offset, in summer time', '2018-12-01 08:05:00', '01/12/2018 08:05:00'],
  ['a calendar day', '2025-03-10', '10/03/2025 00:00:00'],
  ['a day that began at 01:00', '2018-11-04', '04/11/2018 01:00:00'],
  ['the day after summer time ended', '2018-02-18', '18/02/2018 00:00:00'],
  ['a date', new Date('2025-03-10T01:30Z'), '09/03/2025 22:30:00'],
  ['milliseconds', Date.parse('2025-03-10T01:30Z'), '09/03/2025 22:30:00'],
  ['nothing', null, ''],
  ['no date', '2025-13-40', ''],
  ['a list of numbers', [2025, 3, 10] as unknown as string, ''],
])('shows %s', (_, value, expected) => {
  expect(dates.ddmmyyhhmmss(value)).toBe(expected);
});

test('names months in Portuguese', () => {
  expect(dates.LL('2025-03-09')).toBe('9 de março de 2025');
  expect(dates.dataAtualExtenso()).toBe('Hoje, 10 mar 2025');
});

test('compares days by the clock in São Paulo and moments by now', () => {
  expect(dates.isSameDate('2025-03-10T02:30Z', '2025-03-10T03:30Z')).toBe(false);
  expect(dates.isToday('2025-03-11T02:59Z')).toBe(true);
  expect(dates.isToday('2025-03-11T03:00Z')).toBe(false);
  expect(dates.isToday('2025-02-10T12:00Z')).toBe(false);
  expect(dates.isBeforeToday('2025-03-10T11:59Z')).toBe(true);
  expect(dates.isBeforeToday('2025-03-10T12:01Z')).toBe(false);
  jest.setSystemTime(new Date('2025-03-12T12:00Z'));
  expect(dates.isToday('2025-03-11T02:59Z')).toBe(false);
  expect(dates.getDate).toEqual(new Date('2025-03-12T12:00Z'));
});

test.each([
  [dates.diffMin, '2025-03-10T10:01:30Z', '2025-03-10T10:00:00Z', 1],
  [dates.diffMin, '2025-03-10T10:00:00Z', '2025-03-10T10:01:30Z', -1],
  [dates.diffMin, '2025-03-10T10:00:00Z', '2025-03-10T10:00:30Z', 0],
  [dates.diffDays, '2025-03-12', '2025-03-10', 2],
  [dates.diffDays, '2025-03-11T23:59:59', '2025-03-10', 1],
  // 23 hours apart, because the clock was put forward that night.
  [dates.diffDays, '2018-11-04T10:00:00', '2018-11-03T10:00:00', 1],
])('%p counts whole units', (diff, a, b, expected) => expect(diff(a, b)).toBe(expected));

test('says distances in Portuguese', () => {
  expect(dates.parse('2025-03-07T12:00Z')).toBe('3 dias');
  expect(dates.fromNow('2025-03-07T12:00Z')).toBe('há 3 dias');
  expect(dates.fromNow('2025-03-13T12:00Z')).toBe('em 3 dias');
});

test('reads a typed date and time as the clock in São Paulo', () => {
  expect(dates.ddmmyyyyhhmmssToTimeStamp('09/03/2025 22:30:00')).toBe(String(instantOf('2025-03-10T01:30Z')));
  expect(dates.ddmmyyyyhhmmssToTimeStamp('2025-03-09 22:30:00')).toBe('NaN');
});
