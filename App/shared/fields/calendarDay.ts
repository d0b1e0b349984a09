import {type Instant, instantOf, parseWallClock, wallClock} from '@/core/dates/saoPaulo';

/** Returns the moment that a field's value stands for. Returns null if there is no value or it can't be read. */
export function toDate(value: Instant): Date | null {
  const day = typeof value === 'string' ? parseWallClock(value, 'DD/MM/YYYY') : NaN;
  const instant = Number.isNaN(day) ? instantOf(value) : day;
  return Number.isNaN(instant) ? null : new Date(instant);
}

/** Returns noon of the day on which a moment falls in São Paulo. Day and noon are those of São Paulo's time zone. */
export const noon = (date: Date) =>
  new Date(parseWallClock(`${wallClock(date).format('YYYY-MM-DD')} 12:00`, 'YYYY-MM-DD HH:mm'));
