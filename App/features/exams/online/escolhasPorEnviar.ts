import type {ItemQuestionarioAluno} from '@/api/main/avaliacaoTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';

/** The chosen option of each question, by the question's `idQuestionarioAlunoItem`. */
export type Escolhas = Readonly<Record<Codigo, Codigo | undefined>>;

/** The chosen options that the server hasn't saved yet, in the order of the questions. */
export const escolhasPorEnviar = (
  itens: readonly ItemQuestionarioAluno[],
  escolhidas: Escolhas,
  salvas: Escolhas,
) =>
  itens.flatMap(({idQuestionarioAlunoItem: id}) => {
    const escolhida = escolhidas[id];
    return escolhida === undefined || isSameId(escolhida, salvas[id])
      ? []
      : [{idQuestionarioAlunoItem: id, idQuestionarioAlunoItemAlternativa: escolhida}];
  });
