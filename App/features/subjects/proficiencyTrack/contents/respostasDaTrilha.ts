/*
 * Reads the saved answers of a student and finds which alternative of a question is the chosen
 * one. Both work on Respostas, so fresh choices and saved answers can be looked up in the same
 * way.
 */
import {mainApi} from '@/api/main/MainApi';
import type {TrilhaAlternativa, TrilhaQuestao} from '@/api/main/trilhaProficienciaTypes';
import type {Codigo} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';

/** For each question's code, the code of the chosen alternative. */
export type Respostas = Readonly<Record<Codigo, Codigo | undefined>>;

interface Onde {
  cdDisciplina: Codigo;
  idPrazo: Codigo;
  idSubTopico: Codigo;
}

export async function buscarRespostas(
  {cdDisciplina, idPrazo, idSubTopico}: Onde,
  questoes: readonly TrilhaQuestao[],
): Promise<Respostas> {
  const {getRespostaAlunoTrilhaProficiencia} = mainApi();
  // The questions are asked for in parallel, one request each. An answer that is not ok becomes
  // undefined for its question and does not spoil the others.
  const respostas = await Promise.all(
    questoes.map(async ({id}) => {
      const {ok, data} = await getRespostaAlunoTrilhaProficiencia(cdDisciplina, idPrazo, id, idSubTopico);
      return [id, ok ? data?.idTrilhaProficienciaAlternativa?.id : undefined] as const;
    }),
  );
  return Object.fromEntries(respostas);
}

export function alternativaEscolhida(
  {id, trilhaAlternativaList}: TrilhaQuestao,
  escolhas: Respostas,
  salvas: Respostas = {},
): TrilhaAlternativa | undefined {
  // A saved answer may arrive only after the student has chosen another one.
  const escolhida = escolhas[id] ?? salvas[id];
  // Codes are compared as strings, so 7 and "7" match. A code that is not in the list gives
  // undefined.
  return recordsOf(trilhaAlternativaList).find(alternativa => String(alternativa.id) === String(escolhida));
}
