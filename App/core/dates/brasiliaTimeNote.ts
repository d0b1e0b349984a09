import {type Instant, instantOf, wallClock} from './saoPaulo';

const MINUTE = 60000;

/** Empty if the phone's clock shows the same time as São Paulo's. */
export function brasiliaTimeNote(value: Instant): string {
  const instant = instantOf(value);
  const local = instant - new Date(instant).getTimezoneOffset() * MINUTE;
  return Number.isNaN(instant) || local === wallClock(value).valueOf() ? '' : ' (Horário de Brasília)';
}
