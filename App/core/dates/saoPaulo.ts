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
/** The end of the last summer time that São Paulo has had. */
const SUMMER_TIMES_END = Date.UTC(2019, 1, 17, 2);
const NEXT_SUMMER = Date.UTC(2019, 11, 15);

/**
 * São Paulo's distance from UTC in milliseconds. It had summer time until 2019, so it is no fixed number; phones
 * without an update since then believe that it still has.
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
    // Some phones call midnight hour 24, whatever they are asked for.
    offset = Date.UTC(fields.year, fields.month - 1, fields.day, fields.hour % 24) - hour * HOUR;
    offsets.set(hour, offset);
  }
  return offset;
}

/** The moment at which the clock in São Paulo shows what `wall` shows as UTC. */
function fromWallClock(wall: number): number {
  const before = offsetAt(wall - DAY);
  const after = offsetAt(wall + DAY);
  // Summer time began at midnight: that day started at 01:00, which `before` gives for the skipped hour.
  return offsetAt(wall - after) === after && offsetAt(wall - before) !== before
    ? wall - after
    : wall - before;
}

/**
 * Milliseconds since the epoch; NaN for nothing or an unreadable text. A text without an offset is São Paulo's
 * wall-clock time, and one without a time is that calendar day.
 */
export function instantOf(value: Instant): number {
  if (typeof value === 'number') return value;
  if (value instanceof Date) return value.getTime();
  // Some servers write a date as a list of numbers, whatever was agreed.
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

/** What the clock in São Paulo shows at that moment, for reading its fields and for formatting. */
export function wallClock(value: Instant): Dayjs {
  const instant = instantOf(value);
  return dayjs.utc(instant + offsetAt(instant)).locale('pt-br');
}

/** The moment at which the clock in São Paulo shows `text`, written in `pattern`; NaN when it doesn't match. */
export function parseWallClock(text: string, pattern: string): number {
  const wall = dayjs.utc(text, pattern, true);
  return wall.isValid() ? fromWallClock(wall.valueOf()) : NaN;
}
