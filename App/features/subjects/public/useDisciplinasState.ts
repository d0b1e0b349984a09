import {useMemo} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {separarDisciplinas} from '../lists/separarDisciplinas';
import {useListaDisciplinas} from '../lists/useListaDisciplinas';

async function buscarPendentes() {
  const answer = await mainApi().getDisciplinasPendentes();
  if (!answer.ok) return answer;
  // Leaves out the subjects in which the student is already enrolled, because they are no longer pending.
  return {...answer, data: recordsOf(answer.data).filter(({matricula}) => !isNotNullOrEmpty(matricula))};
}

/**
 * Loads the student's subjects, divided into the lists that the app shows, such as current, completed and pending
 * subjects.
 */
export function useDisciplinasState() {
  const api = mainApi();
  const disciplinas = useListaDisciplinas(api.listarDisciplinas);
  const pendentes = useListaDisciplinas(buscarPendentes);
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
