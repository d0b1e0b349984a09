import type {QuestaoVestibular} from '../../../api/vestibular/VestibularDiagnosticoApi';
import type {Codigo} from '../../../api/types';

/** The alternative chosen for each question. */
export type Respostas = Readonly<Record<Codigo, Codigo>>;

/**
 * The position that follows an answer: the next question without one, after the last of them the first one from the
 * start; -1 when there is none but the current one.
 */
export function proximaQuestaoSemResposta(
  questoes: readonly Pick<QuestaoVestibular, 'idQuestao'>[],
  gravadas: Respostas,
  atual: number,
): number {
  const abertas = questoes.flatMap(({idQuestao}, posicao) =>
    posicao === atual || idQuestao in gravadas ? [] : [posicao],
  );
  return abertas.find(posicao => posicao > atual) ?? abertas[0] ?? -1;
}
