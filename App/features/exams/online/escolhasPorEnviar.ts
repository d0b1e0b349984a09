/*
 * Works out which chosen options still have to be sent, by comparing the choices with those
 * already saved.
 */
import type {ItemQuestionarioAluno} from '@/api/main/avaliacaoTypes';
import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';

/** Ids of the chosen options by those of their questions. */
export type Escolhas = Readonly<Record<Codigo, Codigo | undefined>>;

export const escolhasPorEnviar = (
  itens: readonly ItemQuestionarioAluno[],
  escolhidas: Escolhas,
  salvas: Escolhas,
) =>
  itens.flatMap(({idQuestionarioAlunoItem: id}) => {
    const escolhida = escolhidas[id];
    // A question without a choice is skipped, even if an option was saved for it earlier.
    return escolhida === undefined || isSameId(escolhida, salvas[id])
      ? []
      : [{idQuestionarioAlunoItem: id, idQuestionarioAlunoItemAlternativa: escolhida}];
  });
