import {parseWallClock} from '@/core/dates/saoPaulo';

const DIA = 'DD/MM/YYYY';

/**
 * Converts a typed date to "yyyy-MM-dd". Gives undefined if the text isn't a valid date, or if the date lies in the
 * future.
 */
export function lerData(digitado: string, agora = Date.now()): string | undefined {
  if (Number.isNaN(parseWallClock(digitado, DIA))) return undefined;
  const dia = digitado.split('/').reverse().join('-');
  return Date.parse(dia) < agora ? dia : undefined;
}

/** The moment at which the typed date begins in São Paulo, as text in UTC. */
export function inicioDoDia(digitado: string): string | null {
  const instante = parseWallClock(digitado.trim(), DIA);
  return Number.isNaN(instante) ? null : new Date(instante).toISOString();
}
