import {type Instant, instantOf, wallClock} from './saoPaulo';

const MINUTE = 60000;

/** Follows a time by which something begins or closes: says whose it is where the phone's clock shows another one. */
export function horarioDeBrasilia(value: Instant): string {
  const instant = instantOf(value);
  const local = instant - new Date(instant).getTimezoneOffset() * MINUTE;
  return Number.isNaN(instant) || local === wallClock(value).valueOf() ? '' : ' (Horário de Brasília)';
}
