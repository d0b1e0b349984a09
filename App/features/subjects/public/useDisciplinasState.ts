/*
 * Loads four separate lists of subjects for the student and splits the main one into groups, which
 * are spread into the result beside the lists themselves. The split is computed again only when
 * the main list's data changes.
 */
import {useMemo} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {separarDisciplinas} from '../lists/separarDisciplinas';
import {useListaDisciplinas} from '../lists/useListaDisciplinas';

async function buscarPendentes() {
  const answer = await mainApi().getDisciplinasPendentes();
  // A failure passes through unchanged; filtering it would make it look like an empty list.
  if (!answer.ok) return answer;
  // A subject with `matricula` is no longer pending: the student is already enrolled in it.
  return {...answer, data: recordsOf(answer.data).filter(({matricula}) => !isNotNullOrEmpty(matricula))};
}

export function useDisciplinasState() {
  const api = mainApi();
  const disciplinas = useListaDisciplinas(api.listarDisciplinas);
  const pendentes = useListaDisciplinas(buscarPendentes);
  // For this list and the next only `data` is returned, so their loading and failure states don't
  // reach the caller.
  const sub = useListaDisciplinas(api.getDisciplinasSubProvasOnline);
  const qualificacao = useListaDisciplinas(api.getDisciplinaDpEspecial);
  return {
    ...useMemo(() => separarDisciplinas(disciplinas.data), [disciplinas.data]),
    disciplinas,
    pendentes,
    disciplinasSub: sub.data,
    disciplinasQualificacao: qualificacao.data,
  };
}
