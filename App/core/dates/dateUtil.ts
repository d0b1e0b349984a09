import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

import {instantOf, parseWallClock, wallClock, type Instant} from './saoPaulo';

dayjs.extend(relativeTime);

const MINUTE = 60000;
const DAY = 1440 * MINUTE;

/** Creates a function that formats a date. A missing or unreadable date gives an empty text. */
const format = (pattern: string) => (value: Instant) => {
  const clock = wallClock(value);
  return clock.isValid() ? clock.format(pattern) : '';
};

/** Drops the fraction. Adding 0 turns -0 into 0, which would otherwise be shown as "-0". */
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
  /** Compares with the current moment, not with the start of the day: an earlier hour of today counts as before. */
  isBeforeToday: (value: Instant) => instantOf(value) < Date.now(),
  /** Whole minutes from `b` to `a`. */
  diffMin: (a: Instant, b: Instant) => whole((instantOf(a) - instantOf(b)) / MINUTE),
  /** The number of full 24 hours from `b` to `a`, by the clock in São Paulo. From 23:00 to 01:00 it is 0. */
  diffDays: (a: Instant, b: Instant) => whole((wallClock(a).valueOf() - wallClock(b).valueOf()) / DAY),
  /** How far the date is from now, in words and without a direction: "3 dias". */
  parse: (value: Instant) => distance(value, true),
  /** How far the date is from now, with its direction: "há 3 dias" or "em 3 dias". */
  fromNow: (value: Instant) => distance(value, false),

  get getDate() {
    return new Date();
  },
  serverDate: () => new Date(),
  serverDateNow: () => Date.now(),
  serverDateParse: (value: Instant) => new Date(instantOf(value)),
  /**
   * Turns "09/03/2025 22:30:00" into milliseconds since the epoch, as a text. A text in any other format gives "NaN".
   */
  ddmmyyyyhhmmssToTimeStamp: (text: string) => String(parseWallClock(text, 'DD/MM/YYYY HH:mm:ss')),
};

/**
 * Reads and formats dates by the clock of São Paulo, which the university's systems use, whatever time zone the phone
 * is set to.
 */
export const dateUtil = () => operations;
