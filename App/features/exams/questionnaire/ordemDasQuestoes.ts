import type {Questao} from '../../../api/main/ensino/questionariosTypes';
import {emOrdem} from './estadoDaQuestao';
import {isRespondida} from './situacaoDoQuestionario';

/** The first open question but the current one, even before that. */
export const proximaNaoRespondida = (questoes: readonly Questao[], ordemAtual: number): Questao | undefined =>
  emOrdem(questoes).find(questao => questao.ordem !== ordemAtual && !isRespondida(questao));

/** The number beside this one; the ends of the list meet. */
export function numeroVizinho(numero: number, sentido: -1 | 1, quantidade: number): number {
  if (sentido === 1) return numero === quantidade ? 1 : numero + 1;
  return numero === 1 ? quantidade : numero - 1;
}
