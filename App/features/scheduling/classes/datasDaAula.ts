import type {OfertaAgendamentoItem} from '@/api/main/ambiente/aulasPraticasTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {instantOf} from '@/core/dates/saoPaulo';

type Dia = string | null | undefined;

/** Turns a date like "2026-03-09" into "09/03/2026". Gives an empty text if the value isn't a date. */
export const getDataFormatadaDDMMYYYY = (dia: Dia): string => dateUtil().ddmmyy(dia);

/** The start and end of a class, such as "08:00 - 10:00". */
export const horarioDaAula = ({hrInicio, hrFim}: Partial<OfertaAgendamentoItem>): string =>
  [hrInicio, hrFim].filter(Boolean).join(' - ');

/**
 * Whether a booking can still be changed and cancelled. This is possible until the end of the day `dtAgendaFim` in
 * São Paulo.
 */
export const podeEditarCancelar = (dtAgendaFim: Dia): boolean =>
  dateUtil().isToday(dtAgendaFim) || instantOf(dtAgendaFim) > Date.now();
