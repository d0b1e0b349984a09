import type {ItemQuestionarioAluno} from '../../../api/main/avaliacaoTypes';

type Item = Pick<ItemQuestionarioAluno, 'flRespondido'>;

const isPendente = ({flRespondido}: Item) => !flRespondido;

/** Where an attempt opens: at its first question without an answer, else at the first one. */
export const primeiraQuestao = <T extends Item>(itens: readonly T[]): T | undefined =>
  itens.find(isPendente) ?? itens[0];

/**
 * What follows an answer: the next question that has none, after the last position from the start again; where all
 * that follow are answered, the nearest one before. Nothing when every question is answered.
 */
export function proximaQuestao<T extends Item>(itens: readonly T[], posicao: number): T | undefined {
  if (posicao === itens.length - 1) return itens.find(isPendente);
  return itens.slice(posicao + 1).find(isPendente) ?? itens.slice(0, posicao).findLast(isPendente);
}
