/*
 * Chooses which question to open, preferring unanswered ones.
 */
import type {ItemQuestionarioAluno} from '@/api/main/avaliacaoTypes';

type Item = Pick<ItemQuestionarioAluno, 'flRespondido'>;

const isPendente = ({flRespondido}: Item) => !flRespondido;

export const primeiraQuestao = <T extends Item>(itens: readonly T[]): T | undefined =>
  itens.find(isPendente) ?? itens[0];

/**
 * The question at `posicao` is left out of the search, except at the last position, where the
 * whole list is searched from the start.
 */
export function proximaQuestao<T extends Item>(itens: readonly T[], posicao: number): T | undefined {
  if (posicao === itens.length - 1) return itens.find(isPendente);
  return itens.slice(posicao + 1).find(isPendente) ?? itens.slice(0, posicao).findLast(isPendente);
}
