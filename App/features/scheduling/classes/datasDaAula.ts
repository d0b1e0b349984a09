import type {OfertaAgendamentoItem} from '@/api/main/ambiente/aulasPraticasTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {instantOf} from '@/core/dates/saoPaulo';

type Dia = string | null | undefined;

export const getDataFormatadaDDMMYYYY = (dia: Dia): string => dateUtil().ddmmyy(dia);

/**
 * A missing time leaves no stray dash: `08:00` alone stays `08:00`.
 */
export const horarioDaAula = ({hrInicio, hrFim}: Partial<OfertaAgendamentoItem>): string =>
  [hrInicio, hrFim].filter(Boolean).join(' - ');

/**
 * `isToday` keeps the last day open to its end; the comparison covers earlier days.
 */
export const podeEditarCancelar = (dtAgendaFim: Dia): boolean =>
  dateUtil().isToday(dtAgendaFim) || instantOf(dtAgendaFim) > Date.now();
