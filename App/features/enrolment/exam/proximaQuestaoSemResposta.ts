import type {Codigo} from '@/api/types';
import type {QuestaoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';

/** The id of the chosen alternative for each question's id. */
export type Respostas = Readonly<Record<Codigo, Codigo>>;

/**
 * The position of the question to show after an answer: the next unanswered one or, if none follows, the first
 * unanswered one. Gives -1 if all other questions are answered.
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
