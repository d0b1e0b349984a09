import {mainApi} from '@/api/main/MainApi';
import type {TrilhaAlternativa, TrilhaQuestao} from '@/api/main/trilhaProficienciaTypes';
import type {Codigo} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';

/** For each question's code, the code of the alternative that the student has chosen. */
export type Respostas = Readonly<Record<Codigo, Codigo | undefined>>;

interface Onde {
  cdDisciplina: Codigo;
  idPrazo: Codigo;
  idSubTopico: Codigo;
}

/**
 * Loads the answers that the student has saved before. If the answer to a question can't be loaded, the question
 * counts as unanswered.
 */
export async function buscarRespostas(
  {cdDisciplina, idPrazo, idSubTopico}: Onde,
  questoes: readonly TrilhaQuestao[],
): Promise<Respostas> {
  const {getRespostaAlunoTrilhaProficiencia} = mainApi();
  const respostas = await Promise.all(
    questoes.map(async ({id}) => {
      const {ok, data} = await getRespostaAlunoTrilhaProficiencia(cdDisciplina, idPrazo, id, idSubTopico);
      return [id, ok ? data?.idTrilhaProficienciaAlternativa?.id : undefined] as const;
    }),
  );
  return Object.fromEntries(respostas);
}

/**
 * The alternative to show as chosen. What the student has chosen on this screen takes precedence over a saved answer,
 * which may be loaded only later.
 */
export function alternativaEscolhida(
  {id, trilhaAlternativaList}: TrilhaQuestao,
  escolhas: Respostas,
  salvas: Respostas = {},
): TrilhaAlternativa | undefined {
  const escolhida = escolhas[id] ?? salvas[id];
  return recordsOf(trilhaAlternativaList).find(alternativa => String(alternativa.id) === String(escolhida));
}
