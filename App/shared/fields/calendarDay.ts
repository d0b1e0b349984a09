import {type Instant, instantOf, parseWallClock, wallClock} from '../../core/dates/saoPaulo';

/** The moment that a field's value stands for; null for nothing or an unreadable text. */
export function toDate(value: Instant): Date | null {
  const day = typeof value === 'string' ? parseWallClock(value, 'DD/MM/YYYY') : NaN;
  const instant = Number.isNaN(day) ? instantOf(value) : day;
  return Number.isNaN(instant) ? null : new Date(instant);
}

/** Noon in São Paulo of the day it is there: the same day on every phone. */
export const noon = (date: Date) =>
  new Date(parseWallClock(`${wallClock(date).format('YYYY-MM-DD')} 12:00`, 'YYYY-MM-DD HH:mm'));
