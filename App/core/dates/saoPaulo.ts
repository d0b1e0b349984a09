import dayjs, {type Dayjs} from 'dayjs';
import 'dayjs/locale/pt-br';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

/** A moment: a date, milliseconds since the epoch, or a text in ISO form as the servers send it. */
export type Instant = Date | number | string | null | undefined;

const HOUR = 3600000;
const DAY = 24 * HOUR;
const ISO =
  /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(:\d\d)?(?:[.,](\d{1,3})\d*)?)?\s*(Z|[+-]\d\d(?::?\d\d)?)?$/i;

const clock = new Intl.DateTimeFormat('en-US', {
  timeZone: 'America/Sao_Paulo',
  hourCycle: 'h23',
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
});
const offsets = new Map<number, number>();
/** The end of São Paulo's last summer time. Brazil has abolished summer time since then. */
const SUMMER_TIMES_END = Date.UTC(2019, 1, 17, 2);
const NEXT_SUMMER = Date.UTC(2019, 11, 15);

/**
 * The difference between São Paulo's clock and UTC at a moment, in milliseconds. Until 2019 it changed with the
 * summer time; since then it is always -3 hours.
 *
 * Phones with outdated time zone data still expect a summer time after 2019. On such a phone, -3 hours is used for
 * all dates after the last real summer time, whatever the phone says.
 */
const offsetAt = (instant: number): number =>
  instant >= SUMMER_TIMES_END && knownOffset(NEXT_SUMMER) !== -3 * HOUR ? -3 * HOUR : knownOffset(instant);

function knownOffset(instant: number): number {
  if (Number.isNaN(new Date(instant).getTime())) return NaN;
  const hour = Math.floor(instant / HOUR);
  let offset = offsets.get(hour);
  if (offset === undefined) {
    const fields: Record<string, number> = {};
    clock.formatToParts(hour * HOUR).forEach(({type, value}) => (fields[type] = Number(value)));
    // `% 24` is needed because some phones write midnight as hour 24, in spite of the option `h23`.
    offset = Date.UTC(fields.year, fields.month - 1, fields.day, fields.hour % 24) - hour * HOUR;
    offsets.set(hour, offset);
  }
  return offset;
}

/** Converts a time on São Paulo's clock into a moment. `wall` holds the clock's fields as if they were UTC. */
function fromWallClock(wall: number): number {
  const before = offsetAt(wall - DAY);
  const after = offsetAt(wall + DAY);
  // On the day when summer time began, the hour from 00:00 to 01:00 didn't exist. A time within that hour is
  // converted with the offset from before the change, so that 00:30 becomes 01:30.
  return offsetAt(wall - after) === after && offsetAt(wall - before) !== before
    ? wall - after
    : wall - before;
}

/**
 * Converts a date into milliseconds since the epoch; NaN if it is missing or unreadable. A text without a UTC offset
 * is read as São Paulo's time, and a text without a time as the start of that day in São Paulo.
 */
export function instantOf(value: Instant): number {
  if (typeof value === 'number') return value;
  if (value instanceof Date) return value.getTime();
  // `String` is needed because some servers send a date as a list of numbers instead of a text. The result doesn't
  // match `ISO`, so such a date counts as unreadable.
  const [, day, time = '00:00', seconds = ':00', fraction = '0', offset] =
    ISO.exec(String(value ?? '').trim()) ?? [];
  if (!day) return NaN;
  const wall = Date.parse(`${day}T${time}${seconds}.${fraction.padEnd(3, '0')}Z`);
  return offset ? wall - readOffset(offset) : fromWallClock(wall);
}

function readOffset(offset: string): number {
  if (/z/i.test(offset)) return 0;
  const minutes = Number(offset.slice(1, 3)) * 60 + Number(offset.slice(-2)) * (offset.length > 3 ? 1 : 0);
  return (offset.startsWith('-') ? -minutes : minutes) * 60000;
}

/** The date and time that São Paulo's clock shows at the given moment, ready to be formatted. */
export function wallClock(value: Instant): Dayjs {
  const instant = instantOf(value);
  return dayjs.utc(instant + offsetAt(instant)).locale('pt-br');
}

/**
 * Reads a text such as "09/03/2025 22:30" as a time on São Paulo's clock and gives that moment; NaN if the text
 * doesn't match `pattern`.
 */
export function parseWallClock(text: string, pattern: string): number {
  const wall = dayjs.utc(text, pattern, true);
  return wall.isValid() ? fromWallClock(wall.valueOf()) : NaN;
}
