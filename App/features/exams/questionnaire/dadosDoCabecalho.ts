/*
 * Turns the dates and the grade of a questionnaire into texts for display. `datasDoCabecalho`
 * lists the dates as pairs of label and value, with `dataFinalDe` choosing the final one, and
 * `notaObtida` tells a grade from the reasons for having none.
 */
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

/**
 * Either special value switches to the special date: 50 percent without a date gives '-', while 0
 * percent without a date keeps the regular one.
 */
function dataFinalDe({dataFinal, especialDataFinal, especialPorcentagem}: Questionario): Dado {
  // Late answers are accepted until `especialDataFinal`, for a part of the grade (`especialPorcentagem`).
  if (!especialDataFinal && !especialPorcentagem) return {rotulo: 'Data final', valor: dataHora(dataFinal)};
  const flValor = especialPorcentagem !== null && especialPorcentagem !== undefined;
  return {
    rotulo: flValor ? `Data final (Valendo ${percentage(especialPorcentagem)} da nota)` : 'Data final',
    valor: dataHora(especialDataFinal),
  };
}

/**
 * The line of the feedback or key comes last because it may be missing; the first three keep their
 * places either way.
 */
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

/** A calculated grade may have many decimals. */
export const notaEscrita = (nota: number): string =>
  String(Math.round(Number(nota) * 100) / 100).replace('.', ',');

type NotaObtida = {nota: string} | 'semNota' | 'aguardando';

/**
 * A grade of 0 is a real grade, hence the check for null and undefined. Without a grade, an open
 * questionnaire gives 'semNota'; under another status it counts as 0 once finished and released.
 */
export function notaObtida({notaAluno, situacao, finalizado, liberaNota}: Questionario): NotaObtida {
  if (notaAluno !== null && notaAluno !== undefined) return {nota: notaEscrita(notaAluno)};
  if (situacao?.codigo === SituacaoQuestionario.ABERTO) return 'semNota';
  return finalizado && liberaNota ? {nota: '0'} : 'aguardando';
}
