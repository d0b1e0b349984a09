/*
 * Turns an event's dates and kinds into the texts of its calendar row. Events without a start or
 * an end get no date or time label.
 */
import type {EventoCalendario} from '@/api/main/ensino/calendario';
import {brasiliaTimeNote} from '@/core/dates/brasiliaTimeNote';
import {dateUtil} from '@/core/dates/dateUtil';
import {Colors} from '@/theme/Colors';

const {isToday, isSameDate, isBeforeToday, diffDays, serverDateNow, parse, hhmm, ddmmhhmm} = dateUtil();

export function labelData({dhInicial, dhFinal}: EventoCalendario): string {
  if (!dhInicial || !dhFinal) return '';
  // Hours alone are enough when the event starts and ends today; one that starts today and ends on
  // the 12th needs both dates.
  if (isToday(dhInicial) && isSameDate(dhInicial, dhFinal))
    return `Das ${hhmm(dhInicial)} às ${hhmm(dhFinal)}${brasiliaTimeNote(dhFinal)} `;
  return `De ${ddmmhhmm(dhInicial)}h até ${ddmmhhmm(dhFinal)}h${brasiliaTimeNote(dhFinal)}`;
}

export function dadosLabelQuantidadeDias({dhInicial, dhFinal}: EventoCalendario) {
  if (!dhInicial || !dhFinal) return undefined;
  // The end is tested first, because an event that is over has also begun and would otherwise read
  // "Restam". An end at 10:00 today counts as past at noon, as the tests expect.
  if (isBeforeToday(dhFinal))
    return {dsLabel: `Encerrado há ${parse(dhFinal)}`, backgroundColor: Colors.gray};
  if (isBeforeToday(dhInicial)) {
    return {dsLabel: `Restam ${diffDays(dhFinal, serverDateNow())} dias`, backgroundColor: Colors.amber};
  }
  return {dsLabel: `Inicia em ${parse(dhInicial)}`, backgroundColor: Colors.green};
}

const minusculo = (texto: string | null | undefined) => texto?.toLowerCase() ?? '';

export function descricaoDoEvento(evento: EventoCalendario): string {
  const alerta = minusculo(evento.dsPlanoDeEstudoTipoAlerta);
  // Both are compared in lower case, so 'Prova' and 'PROVA' count as a repeat and the alert is
  // dropped.
  const flRepete = alerta === minusculo(evento.dsPlanoDeEstudoTipoEvento);
  return [minusculo(evento.dsPlanoDeEstudoSubTipoEvento), flRepete ? '' : alerta].filter(Boolean).join(' - ');
}
