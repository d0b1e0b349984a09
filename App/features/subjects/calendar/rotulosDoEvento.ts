import type {EventoCalendario} from '../../../api/main/ensino/calendario';
import {dateUtil} from '../../../core/dates/dateUtil';
import {horarioDeBrasilia} from '../../../core/dates/horarioDeBrasilia';
import {Colors} from '../../../theme/Colors';

const {isToday, isSameDate, isBeforeToday, diffDays, serverDateNow, parse, hhmm, ddmmhhmm} = dateUtil();

/** When an event takes place; nothing while one of its ends is unknown. */
export function labelData({dhInicial, dhFinal}: EventoCalendario): string {
  if (!dhInicial || !dhFinal) return '';
  if (isToday(dhInicial) && isSameDate(dhInicial, dhFinal))
    return `Das ${hhmm(dhInicial)} às ${hhmm(dhFinal)}${horarioDeBrasilia(dhFinal)} `;
  return `De ${ddmmhhmm(dhInicial)}h até ${ddmmhhmm(dhFinal)}h${horarioDeBrasilia(dhFinal)}`;
}

/** How far an event is away, still open or past. */
export function dadosLabelQuantidadeDias({dhInicial, dhFinal}: EventoCalendario) {
  if (!dhInicial || !dhFinal) return undefined;
  if (isBeforeToday(dhFinal))
    return {dsLabel: `Encerrado há ${parse(dhFinal)}`, backgroundColor: Colors.gray};
  if (isBeforeToday(dhInicial)) {
    return {dsLabel: `Restam ${diffDays(dhFinal, serverDateNow())} dias`, backgroundColor: Colors.amber};
  }
  return {dsLabel: `Inicia em ${parse(dhInicial)}`, backgroundColor: Colors.green};
}

const minusculo = (texto: string | null | undefined) => texto?.toLowerCase() ?? '';

/** The sub-kind, and the kind of alert where that tells something new. */
export function descricaoDoEvento(evento: EventoCalendario): string {
  const alerta = minusculo(evento.dsPlanoDeEstudoTipoAlerta);
  const flRepete = alerta === minusculo(evento.dsPlanoDeEstudoTipoEvento);
  return [minusculo(evento.dsPlanoDeEstudoSubTipoEvento), flRepete ? '' : alerta].filter(Boolean).join(' - ');
}
