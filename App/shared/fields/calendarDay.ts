/*
 * Turns a stored value into a Date, or null where it is no date, and a Date into noon of its day.
 */
import {type Instant, instantOf, parseWallClock, wallClock} from '@/core/dates/saoPaulo';

export function toDate(value: Instant): Date | null {
  // Day first is tried before instantOf, so 10/03/2024 is 10 March.
  const day = typeof value === 'string' ? parseWallClock(value, 'DD/MM/YYYY') : NaN;
  const instant = Number.isNaN(day) ? instantOf(value) : day;
  return Number.isNaN(instant) ? null : new Date(instant);
}

/** In São Paulo's time. */
export const noon = (date: Date) =>
  new Date(parseWallClock(`${wallClock(date).format('YYYY-MM-DD')} 12:00`, 'YYYY-MM-DD HH:mm'));
