/*
 * Reads dates typed as DD/MM/YYYY, giving a day or an instant, and undefined or null for an
 * impossible one.
 */
import {parseWallClock} from '@/core/dates/saoPaulo';

const DIA = 'DD/MM/YYYY';

export function lerData(digitado: string, antesDe = Date.now()): string | undefined {
  if (Number.isNaN(parseWallClock(digitado, DIA))) return undefined;
  // "23/04/1998" becomes "1998-04-23", which `Date.parse` takes as midnight UTC.
  const dia = digitado.split('/').reverse().join('-');
  return Date.parse(dia) < antesDe ? dia : undefined;
}

export function inicioDoDia(digitado: string): string | null {
  const instante = parseWallClock(digitado.trim(), DIA);
  return Number.isNaN(instante) ? null : new Date(instante).toISOString();
}
