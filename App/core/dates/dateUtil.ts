import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

import {instantOf, parseWallClock, wallClock, type Instant} from './saoPaulo';

dayjs.extend(relativeTime);

const MINUTE = 60000;
const DAY = 1440 * MINUTE;

const format = (pattern: string) => (value: Instant) => {
  const clock = wallClock(value);
  return clock.isValid() ? clock.format(pattern) : '';
};

/** Adding 0 turns -0 into 0. */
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
  LL: format('D [de] MMMM [de] YYYY'),
  dataAtualExtenso: () => format('[Hoje,] DD MMM YYYY')(Date.now()),

  isSameDate,
  isToday: (value: Instant) => isSameDate(value, Date.now()),
  /** Compares with the current moment, so an earlier hour of today counts as before. */
  isBeforeToday: (value: Instant) => instantOf(value) < Date.now(),
  diffMin: (a: Instant, b: Instant) => whole((instantOf(a) - instantOf(b)) / MINUTE),
  /** Full 24 hours by São Paulo's clock: from 23:00 to 01:00 it is 0. */
  diffDays: (a: Instant, b: Instant) => whole((wallClock(a).valueOf() - wallClock(b).valueOf()) / DAY),
  /** Such as "3 dias". */
  parse: (value: Instant) => distance(value, true),
  /** Such as "há 3 dias" or "em 3 dias". */
  fromNow: (value: Instant) => distance(value, false),

  get getDate() {
    return new Date();
  },
  serverDate: () => new Date(),
  serverDateNow: () => Date.now(),
  serverDateParse: (value: Instant) => new Date(instantOf(value)),
  ddmmyyyyhhmmssToTimeStamp: (text: string) => String(parseWallClock(text, 'DD/MM/YYYY HH:mm:ss')),
};

/** Uses São Paulo's clock, whatever time zone the phone is set to. */
export const dateUtil = () => operations;
