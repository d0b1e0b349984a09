import dayjs, {type Dayjs} from 'dayjs';
import 'dayjs/locale/pt-br';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

/** Numbers are milliseconds since 1970, texts are ISO dates as the servers send them. */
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
const SUMMER_TIMES_END = Date.UTC(2019, 1, 17, 2);
const NEXT_SUMMER = Date.UTC(2019, 11, 15);

/** Phones with outdated time zone data still expect the summer times that Brazil abolished in 2019. */
const offsetAt = (instant: number): number =>
  instant >= SUMMER_TIMES_END && knownOffset(NEXT_SUMMER) !== -3 * HOUR ? -3 * HOUR : knownOffset(instant);

function knownOffset(instant: number): number {
  if (Number.isNaN(new Date(instant).getTime())) return NaN;
  const hour = Math.floor(instant / HOUR);
  let offset = offsets.get(hour);
  if (offset === undefined) {
    const fields: Record<string, number> = {};
    clock.formatToParts(hour * HOUR).forEach(({type, value}) => (fields[type] = Number(value)));
    // Some phones write midnight as hour 24, in spite of `h23`.
    offset = Date.UTC(fields.year, fields.month - 1, fields.day, fields.hour % 24) - hour * HOUR;
    offsets.set(hour, offset);
  }
  return offset;
}

/** `wall` holds the fields of São Paulo's clock as if they were UTC. */
function fromWallClock(wall: number): number {
  const before = offsetAt(wall - DAY);
  const after = offsetAt(wall + DAY);
  // On the day when summer time began, 00:00 to 01:00 didn't exist. So 00:30 becomes 01:30.
  return offsetAt(wall - after) === after && offsetAt(wall - before) !== before
    ? wall - after
    : wall - before;
}

/** A text without an offset is São Paulo's time, one without a time the start of the day there. */
export function instantOf(value: Instant): number {
  if (typeof value === 'number') return value;
  if (value instanceof Date) return value.getTime();
  // Some servers send a date as a list of numbers, which counts as unreadable.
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

/** The result holds São Paulo's clock as if it were UTC, so its `valueOf` isn't the moment itself. */
export function wallClock(value: Instant): Dayjs {
  const instant = instantOf(value);
  return dayjs.utc(instant + offsetAt(instant)).locale('pt-br');
}

/** Gives milliseconds since 1970. */
export function parseWallClock(text: string, pattern: string): number {
  const wall = dayjs.utc(text, pattern, true);
  return wall.isValid() ? fromWallClock(wall.valueOf()) : NaN;
}
