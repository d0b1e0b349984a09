import {type Instant, instantOf, wallClock} from './saoPaulo';

const MINUTE = 60000;

/**
 * The note " (Horário de Brasília)" to put after a time on the screen. Empty if the phone's clock shows the same time
 * as São Paulo's, because the student then needs no explanation.
 */
export function brasiliaTimeNote(value: Instant): string {
  const instant = instantOf(value);
  const local = instant - new Date(instant).getTimezoneOffset() * MINUTE;
  return Number.isNaN(instant) || local === wallClock(value).valueOf() ? '' : ' (Horário de Brasília)';
}
