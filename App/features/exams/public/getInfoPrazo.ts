import type {Questionario} from '../../../api/main/ensino/questionariosTypes';
import {dateUtil} from '../../../core/dates/dateUtil';
import {porcentagem} from '../../../core/texts/porcentagem';

const {serverDateNow, serverDateParse, ddmmyyhhmm} = dateUtil();

type Data = Questionario['dataInicial'];
const isFuturo = (data: Data) => Boolean(data) && serverDateNow() < serverDateParse(data ?? 0).getTime();

/** Until when an activity can be handed in, and what it is worth then; nothing without any final date. */
export function getInfoPrazo(questionario: Questionario): string {
  const {dataInicial, dataFinal, especialDataFinal, especialPorcentagem} = questionario;
  const flValeNota = (questionario.notaQuestionario ?? 0) > 0;
  if (isFuturo(dataInicial)) return `Atividade inicia em ${ddmmyyhhmm(dataInicial)}`;
  if (isFuturo(dataFinal))
    return `${flValeNota ? 'Valendo 100% da nota até' : 'Disponível até'} ${ddmmyyhhmm(dataFinal)}`;
  if (isFuturo(especialDataFinal)) {
    const inicio = flValeNota
      ? `Valendo ${porcentagem(especialPorcentagem ?? 0)} da nota até`
      : 'Disponível até';
    return `${inicio} ${ddmmyyhhmm(especialDataFinal)}`;
  }
  const fim = especialDataFinal ?? dataFinal;
  return fim ? `Atividade encerrada em ${ddmmyyhhmm(fim)} (Horário de Brasília)` : '';
}
