import type {ItemQuestionarioAluno} from '@/api/main/avaliacaoTypes';

type Item = Pick<ItemQuestionarioAluno, 'flRespondido'>;

const isPendente = ({flRespondido}: Item) => !flRespondido;

/** The question that opens first: the first unanswered one, or the first of all if every question is answered. */
export const primeiraQuestao = <T extends Item>(itens: readonly T[]): T | undefined =>
  itens.find(isPendente) ?? itens[0];

/**
 * Gives the question that opens after the one at `posicao` was answered. After the last question of the exam, this is
 * the first unanswered one. After any other question, it is the next unanswered one or, if none follows, the nearest
 * unanswered one before. Undefined if every question is answered.
 */
export function proximaQuestao<T extends Item>(itens: readonly T[], posicao: number): T | undefined {
  if (posicao === itens.length - 1) return itens.find(isPendente);
  return itens.slice(posicao + 1).find(isPendente) ?? itens.slice(0, posicao).findLast(isPendente);
}
