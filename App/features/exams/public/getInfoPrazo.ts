/*
 * Turns the dates of a questionnaire into one sentence about its deadline. Start, normal end and
 * special end are tested in that order, and the first one still in the future decides the text.
 */
import type {Questionario} from '@/api/main/ensino/questionariosTypes';
import {brasiliaTimeNote} from '@/core/dates/brasiliaTimeNote';
import {dateUtil} from '@/core/dates/dateUtil';
import {percentage} from '@/core/texts/percentage';

const {serverDateNow, serverDateParse, ddmmyyhhmm} = dateUtil();

type Data = Questionario['dataInicial'];
const quando = (data: Data) => ddmmyyhhmm(data) + brasiliaTimeNote(data);
/**
 * A missing date counts as not being in the future, so its step is skipped.
 */
const isFuturo = (data: Data) => Boolean(data) && serverDateNow() < serverDateParse(data ?? 0).getTime();

export function getInfoPrazo(questionario: Questionario): string {
  const {dataInicial, dataFinal, especialDataFinal, especialPorcentagem} = questionario;
  const flValeNota = (questionario.notaQuestionario ?? 0) > 0;
  if (isFuturo(dataInicial)) return `Atividade inicia em ${quando(dataInicial)}`;
  if (isFuturo(dataFinal))
    return `${flValeNota ? 'Valendo 100% da nota até' : 'Disponível até'} ${quando(dataFinal)}`;
  if (isFuturo(especialDataFinal)) {
    const inicio = flValeNota
      ? `Valendo ${percentage(especialPorcentagem ?? 0)} da nota até`
      : 'Disponível até';
    return `${inicio} ${quando(especialDataFinal)}`;
  }
  // Reached only when no date lies ahead. Without a special end, the normal one is reported.
  const fim = especialDataFinal ?? dataFinal;
  return fim ? `Atividade encerrada em ${ddmmyyhhmm(fim)} (Horário de Brasília)` : '';
}
