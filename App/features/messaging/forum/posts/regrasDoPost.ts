/*
 * Decides whether a topic takes answers and whether a post can still be changed, and writes the
 * texts for deadlines and grades. The decisions compare with the current time on each call, so a
 * result can become outdated while a screen is open.
 */
import type {PrazoTopico, RespostaTopico, Topico} from '@/api/main/forumTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {brasiliaTimeNote} from '@/core/dates/brasiliaTimeNote';
import {dateUtil} from '@/core/dates/dateUtil';
import {instantOf} from '@/core/dates/saoPaulo';
import {percentage, roundToTwoDecimals} from '@/core/texts/percentage';

const MINUTOS_PARA_EDITAR = 30;
export const PASSOU_DO_PRAZO = 'Ops! Já se passaram 30 minutos desde o cadastro da resposta!';

/**
 * The limit is inclusive, so a difference of exactly 30 still allows changes.
 */
export const isEditavel = ({dhInsert}: Pick<RespostaTopico, 'dhInsert'>): boolean =>
  dateUtil().diffMin(Date.now(), dhInsert) <= MINUTOS_PARA_EDITAR;

/** Without a start date a topic always accepts answers, whatever its deadlines are. */
export function isPrazoAberto({dtInicial, prazoTopicoList}: Pick<Topico, 'dtInicial' | 'prazoTopicoList'>) {
  if (dtInicial === null || dtInicial === undefined) return true;
  // A topic that starts at this very moment is already open.
  if (instantOf(dtInicial) > Date.now()) return false;
  const prazos = recordsOf(prazoTopicoList);
  // One period that hasn't ended is enough. A period ending exactly now counts as over, and a
  // begun topic without periods stays open.
  return !prazos.length || prazos.some(({dtDataFinal}) => instantOf(dtDataFinal) > Date.now());
}

export function textoDoPrazo({nrPorcentagem, dtDataFinal}: PrazoTopico, entre = ' '): string {
  const {LL, hhmm} = dateUtil();
  const quando = `${LL(dtDataFinal)}${entre}${hhmm(dtDataFinal)}${brasiliaTimeNote(dtDataFinal)}`;
  return `Valendo ${percentage(nrPorcentagem ?? 0)} da nota até ${quando}`;
}

export function textoDaData({
  idRespostaNota,
  notaCalculada,
  dhInsert,
}: Pick<RespostaTopico, 'idRespostaNota' | 'notaCalculada' | 'dhInsert'>): string {
  const data = `Respondido em ${dateUtil().ddmmyyhhmm(dhInsert)}`;
  const nota = idRespostaNota?.nrNota;
  // Both numbers must be present and not 0, otherwise only the date is shown. A grade of 8.5 out
  // of 10 gives `Nota: 8.5/10 - ` before it.
  return nota && notaCalculada
    ? `Nota: ${roundToTwoDecimals(nota)}/${roundToTwoDecimals(notaCalculada)} - ${data}`
    : data;
}
