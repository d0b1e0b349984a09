import type {Codigo} from '@/api/types';
import type {QuestaoVestibular} from '@/api/vestibular/VestibularDiagnosticoApi';

/** Ids of the chosen alternatives by the ids of their questions. */
export type Respostas = Readonly<Record<Codigo, Codigo>>;

/** Gives -1 if all other questions are answered. */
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
