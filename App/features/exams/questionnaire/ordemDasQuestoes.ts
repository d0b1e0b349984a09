import type {Questao} from '@/api/main/ensino/questionariosTypes';
import {emOrdem} from './estadoDaQuestao';
import {isRespondida} from './situacaoDoQuestionario';

/** The first unanswered question apart from the current one, even if it comes before the current one. */
export const proximaNaoRespondida = (questoes: readonly Questao[], ordemAtual: number): Questao | undefined =>
  emOrdem(questoes).find(questao => questao.ordem !== ordemAtual && !isRespondida(questao));

/**
 * The number of the previous or the next question. After the last question comes the first, and before the first the
 * last.
 */
export function numeroVizinho(numero: number, sentido: -1 | 1, quantidade: number): number {
  if (sentido === 1) return numero === quantidade ? 1 : numero + 1;
  return numero === 1 ? quantidade : numero - 1;
}
