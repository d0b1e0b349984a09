import type {Questionario} from '@/api/main/ensino/questionariosTypes';
import {dateUtil} from '@/core/dates/dateUtil';
import {percentage} from '@/core/texts/percentage';
import {SituacaoQuestionario} from './situacaoDoQuestionario';

const {ddmmyy, ddmmyyhhmm} = dateUtil();

type Data = Questionario['dataInicial'];
export const dataHora = (data: Data): string => (data && ddmmyyhhmm(data)) || '-';

interface Dado {
  rotulo: string;
  valor: string;
}

function dataFinalDe({dataFinal, especialDataFinal, especialPorcentagem}: Questionario): Dado {
  // After the normal final date, some questionnaires accept late answers until `especialDataFinal`, for a part of the
  // grade (`especialPorcentagem`). If a questionnaire has neither of the two, only the normal final date is shown.
  if (!especialDataFinal && !especialPorcentagem) return {rotulo: 'Data final', valor: dataHora(dataFinal)};
  const flValor = especialPorcentagem !== null && especialPorcentagem !== undefined;
  return {
    rotulo: flValor ? `Data final (Valendo ${percentage(especialPorcentagem)} da nota)` : 'Data final',
    valor: dataHora(especialDataFinal),
  };
}

export function datasDoCabecalho(questionario: Questionario): Dado[] {
  const {dataInicial, dataFinal, dataFinalizado, dataFeedback, dataGabarito} = questionario;
  const retorno = dataFeedback ?? dataGabarito;
  return [
    {rotulo: 'Período', valor: dataInicial ? `De ${dataHora(dataInicial)} à ${dataHora(dataFinal)}` : '-'},
    dataFinalDe(questionario),
    {rotulo: 'Finalizado em', valor: dataHora(dataFinalizado)},
    ...(retorno ? [{rotulo: 'Data Gabarito/Feedback', valor: ddmmyy(retorno)}] : []),
  ];
}

/** Writes a grade with at most two decimals, because a calculated grade may have many more. */
export const notaEscrita = (nota: number): string =>
  String(Math.round(Number(nota) * 100) / 100).replace('.', ',');

export type NotaObtida = {nota: string} | 'semNota' | 'aguardando';

/** The student's grade, or why there is none yet. */
export function notaObtida({notaAluno, situacao, finalizado, liberaNota}: Questionario): NotaObtida {
  if (notaAluno !== null && notaAluno !== undefined) return {nota: notaEscrita(notaAluno)};
  if (situacao?.codigo === SituacaoQuestionario.ABERTO) return 'semNota';
  return finalizado && liberaNota ? {nota: '0'} : 'aguardando';
}
