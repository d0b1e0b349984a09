import {MainApi} from '../../../../api/main/MainApi';
import type {TrilhaAlternativa, TrilhaQuestao} from '../../../../api/main/trilhaProficienciaTypes';
import {once} from '../../../../api/once';
import type {Codigo} from '../../../../api/types';
import {registros} from '../../../../core/http/registros';

/** The code of the alternative of each question, by the question's code. */
export type Respostas = Readonly<Record<Codigo, Codigo | undefined>>;

const criarApi = once(() => MainApi.create());

interface Onde {
  cdDisciplina: Codigo;
  idPrazo: Codigo;
  idSubTopico: Codigo;
}

/** What the student has answered before. A question whose answer doesn't come has none. */
export async function buscarRespostas(
  {cdDisciplina, idPrazo, idSubTopico}: Onde,
  questoes: readonly TrilhaQuestao[],
): Promise<Respostas> {
  const {getRespostaAlunoTrilhaProficiencia} = criarApi();
  const respostas = await Promise.all(
    questoes.map(async ({id}) => {
      const {ok, data} = await getRespostaAlunoTrilhaProficiencia(cdDisciplina, idPrazo, id, idSubTopico);
      return [id, ok ? data?.idTrilhaProficienciaAlternativa?.id : undefined] as const;
    }),
  );
  return Object.fromEntries(respostas);
}

/** What is chosen now: the student's own choice wins over a saved one, which may arrive later. */
export function alternativaEscolhida(
  {id, trilhaAlternativaList}: TrilhaQuestao,
  escolhas: Respostas,
  salvas: Respostas = {},
): TrilhaAlternativa | undefined {
  const escolhida = escolhas[id] ?? salvas[id];
  return registros(trilhaAlternativaList).find(alternativa => String(alternativa.id) === String(escolhida));
}
