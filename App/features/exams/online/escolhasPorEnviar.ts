import type {ItemQuestionarioAluno} from '../../../api/main/avaliacaoTypes';
import type {Codigo} from '../../../api/types';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';

/** The option of each question, by item. */
export type Escolhas = Readonly<Record<Codigo, Codigo | undefined>>;

/** What was chosen and isn't saved, in the order of the questions. */
export const escolhasPorEnviar = (
  itens: readonly ItemQuestionarioAluno[],
  escolhidas: Escolhas,
  salvas: Escolhas,
) =>
  itens.flatMap(({idQuestionarioAlunoItem: id}) => {
    const escolhida = escolhidas[id];
    return escolhida === undefined || mesmoCodigo(escolhida, salvas[id])
      ? []
      : [{idQuestionarioAlunoItem: id, idQuestionarioAlunoItemAlternativa: escolhida}];
  });
