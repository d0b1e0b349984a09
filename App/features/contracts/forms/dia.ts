/*
 * Converts between the day a student sees, DD/MM/YYYY, and the forms in which it is stored or
 * compared.
 */
import {dateUtil} from '@/core/dates/dateUtil';
import {type Instant, instantOf, parseWallClock} from '@/core/dates/saoPaulo';

const DIA = 'DD/MM/YYYY';
const UM_DIA = 86400000;

/** The academic system stores a day as midnight UTC, which is still the evening before in São Paulo. */
export function dia(valor: Instant): string {
  if (typeof valor === 'string' && isDia(valor)) return valor;
  const instante = instantOf(valor);
  // Only an exact multiple of a day is taken as a stored date. 03:00 UTC leaves a remainder and is
  // read in São Paulo time.
  if (Number.isNaN(instante) || instante % UM_DIA) return dateUtil().ddmmyy(valor);
  const [ano, mes, numero] = new Date(instante).toISOString().slice(0, 10).split('-');
  return `${numero}/${mes}/${ano}`;
}

export const isDia = (digitado: string): boolean => !Number.isNaN(parseWallClock(digitado, DIA));

export const diaIso = (digitado: string): string => digitado.split('/').reverse().join('-');

/**
 * Check with isDia first: for a text that is no day, toISOString throws a RangeError.
 */
export const inicioDoDia = (digitado: string): string =>
  new Date(parseWallClock(digitado, DIA)).toISOString();

export function anosDesde(digitado: string): number {
  const [nascimento, hoje] = [digitado, dateUtil().ddmmyy(Date.now())].map(diaIso);
  const anos = Number(hoje.slice(0, 4)) - Number(nascimento.slice(0, 4));
  // Compares MM-DD as text: on 10 March 2026, someone born on 11/03/2008 gets 18 - 1 = 17.
  return hoje.slice(5) < nascimento.slice(5) ? anos - 1 : anos;
}
