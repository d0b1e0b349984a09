/*
 * Finds the question to go to, either the first one still unanswered or the neighbour in a circle.
 */
import type {Questao} from '@/api/main/ensino/questionariosTypes';
import {emOrdem} from './estadoDaQuestao';
import {isRespondida} from './situacaoDoQuestionario';

/** May also come before the current question. */
export const proximaNaoRespondida = (questoes: readonly Questao[], ordemAtual: number): Questao | undefined =>
  emOrdem(questoes).find(questao => questao.ordem !== ordemAtual && !isRespondida(questao));

/**
 * Numbers count from 1 to `quantidade`: of four questions, 4 is followed by 1, and 1 is preceded
 * by 4.
 */
export function numeroVizinho(numero: number, sentido: -1 | 1, quantidade: number): number {
  if (sentido === 1) return numero === quantidade ? 1 : numero + 1;
  return numero === 1 ? quantidade : numero - 1;
}
