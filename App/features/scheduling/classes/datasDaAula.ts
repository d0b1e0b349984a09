import type {OfertaAgendamentoItem} from '../../../api/main/ambiente/aulasPraticasTypes';
import {dateUtil} from '../../../core/dates/dateUtil';
import {instantOf} from '../../../core/dates/saoPaulo';

type Dia = string | null | undefined;

/** "yyyy-MM-dd" as "dd/MM/yyyy"; nothing for another text. */
export const getDataFormatadaDDMMYYYY = (dia: Dia): string => dateUtil().ddmmyy(dia);

/** "08:00 - 10:00". */
export const horarioDaAula = ({hrInicio, hrFim}: Partial<OfertaAgendamentoItem>): string =>
  [hrInicio, hrFim].filter(Boolean).join(' - ');

/** A booking can be changed and cancelled until the end of this day in São Paulo. */
export const podeEditarCancelar = (dtAgendaFim: Dia): boolean =>
  dateUtil().isToday(dtAgendaFim) || instantOf(dtAgendaFim) > Date.now();
