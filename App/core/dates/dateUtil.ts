import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

import {instantOf, parseWallClock, wallClock, type Instant} from './saoPaulo';

dayjs.extend(relativeTime);

const MINUTE = 60000;
const DAY = 1440 * MINUTE;

/** Nothing, or a text that is no date, is shown as nothing. */
const format = (pattern: string) => (value: Instant) => {
  const clock = wallClock(value);
  return clock.isValid() ? clock.format(pattern) : '';
};

/** Whole units, the fraction dropped; never the "-0" that would be shown as such. */
const whole = (amount: number) => Math.trunc(amount) + 0;

const isSameDate = (a: Instant, b: Instant) => wallClock(a).isSame(wallClock(b), 'day');

const distance = (value: Instant, withoutSuffix: boolean) => {
  const instant = instantOf(value);
  return Number.isFinite(instant) ? dayjs(instant).locale('pt-br').fromNow(withoutSuffix) : '';
};

const operations = {
  ddmmyy: format('DD/MM/YYYY'),
  ddmmyyhhmm: format('DD/MM/YYYY HH:mm'),
  ddmmyyhhmmss: format('DD/MM/YYYY HH:mm:ss'),
  ddmmhhmm: format('DD/MM HH:mm'),
  ddmm: format('DD/MM'),
  hhmm: format('HH:mm'),
  /** "9 de março de 2025". */
  LL: format('D [de] MMMM [de] YYYY'),
  /** "Hoje, 09 mar 2025". */
  dataAtualExtenso: () => format('[Hoje,] DD MMM YYYY')(Date.now()),

  isSameDate,
  isToday: (value: Instant) => isSameDate(value, Date.now()),
  /** Before this very moment: today's past hours too. */
  isBeforeToday: (value: Instant) => instantOf(value) < Date.now(),
  /** Whole minutes from `b` to `a`. */
  diffMin: (a: Instant, b: Instant) => whole((instantOf(a) - instantOf(b)) / MINUTE),
  /** Whole days from `b` to `a`, by the clock in São Paulo. */
  diffDays: (a: Instant, b: Instant) => whole((wallClock(a).valueOf() - wallClock(b).valueOf()) / DAY),
  /** The distance from now in words, "3 dias". */
  parse: (value: Instant) => distance(value, true),
  /** The distance from now with its direction, "há 3 dias" or "em 3 dias". */
  fromNow: (value: Instant) => distance(value, false),

  get getDate() {
    return new Date();
  },
  serverDate: () => new Date(),
  serverDateNow: () => Date.now(),
  serverDateParse: (value: Instant) => new Date(instantOf(value)),
  /** From "09/03/2025 22:30:00" to milliseconds, written as a text; "NaN" for another pattern. */
  ddmmyyyyhhmmssToTimeStamp: (text: string) => String(parseWallClock(text, 'DD/MM/YYYY HH:mm:ss')),
};

/** Dates as the university's systems mean them: by the clock in São Paulo, whatever zone the phone is in. */
export const dateUtil = () => operations;
