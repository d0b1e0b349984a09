import {dateUtil} from '../../../core/dates/dateUtil';
import {type Instant, instantOf, parseWallClock} from '../../../core/dates/saoPaulo';

const DIA = 'DD/MM/YYYY';
const UM_DIA = 86400000;

/**
 * The calendar day that a stored date means, as "dd/MM/yyyy"; nothing when it can't be read. The academic system writes
 * days as instants at 00:00 UTC, when it is still the day before in São Paulo.
 */
export function dia(valor: Instant): string {
  if (typeof valor === 'string' && isDia(valor)) return valor;
  const instante = instantOf(valor);
  if (Number.isNaN(instante) || instante % UM_DIA) return dateUtil().ddmmyy(valor);
  const [ano, mes, numero] = new Date(instante).toISOString().slice(0, 10).split('-');
  return `${numero}/${mes}/${ano}`;
}

/** Whether a typed "dd/MM/yyyy" is a day of the calendar. */
export const isDia = (digitado: string): boolean => !Number.isNaN(parseWallClock(digitado, DIA));

/** "yyyy-MM-dd" of a typed day. */
export const diaIso = (digitado: string): string => digitado.split('/').reverse().join('-');

/** The instant at which a typed day begins in São Paulo. */
export const inicioDoDia = (digitado: string): string =>
  new Date(parseWallClock(digitado, DIA)).toISOString();

/** The whole years since a typed day. */
export function anosDesde(digitado: string): number {
  const [nascimento, hoje] = [digitado, dateUtil().ddmmyy(Date.now())].map(diaIso);
  const anos = Number(hoje.slice(0, 4)) - Number(nascimento.slice(0, 4));
  return hoje.slice(5) < nascimento.slice(5) ? anos - 1 : anos;
}
