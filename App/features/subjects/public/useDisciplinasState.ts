import {useCallback, useMemo, useState} from 'react';

import {MainApi, useMainApi} from '../../../api/main/MainApi';
import {once} from '../../../api/once';
import {registros} from '../../../core/http/registros';
import {isNotNullOrEmpty} from '../../../core/texts/values';
import {separarDisciplinas} from '../lists/separarDisciplinas';
import {useListaDisciplinas} from '../lists/useListaDisciplinas';

const mainApi = once(() => MainApi.create());

async function buscarPendentes() {
  const answer = await mainApi().getDisciplinasPendentes();
  if (!answer.ok) return answer;
  // A subject with an enrolment is no longer pending.
  return {...answer, data: registros(answer.data).filter(({matricula}) => !isNotNullOrEmpty(matricula))};
}

/**
 * The student's subjects in the lists of the subject categories. Loads all but the non-curricular ones when the
 * component is first drawn, unless told not to.
 */
export function useDisciplinasState(flNaoBuscarAoMontar = false) {
  const api = useMainApi();
  const flBuscar = !flNaoBuscarAoMontar;

  const todas = useListaDisciplinas(api.listarDisciplinas, flBuscar);
  const pendentes = useListaDisciplinas(buscarPendentes, flBuscar);
  const sub = useListaDisciplinas(api.getDisciplinasSubProvasOnline, flBuscar);
  const qualificacao = useListaDisciplinas(api.getDisciplinaDpEspecial, flBuscar);
  const naoCurriculares = useListaDisciplinas(api.listarDisciplinaNaoCurricular, false);

  const [flBuscandoNaoCurriculares, setFlBuscandoNaoCurriculares] = useState(false);
  const {buscar} = naoCurriculares;
  const buscarDisciplinasNaoCurriculares = useCallback(async () => {
    setFlBuscandoNaoCurriculares(true);
    await buscar();
    setFlBuscandoNaoCurriculares(false);
  }, [buscar]);

  return {
    ...useMemo(() => separarDisciplinas(todas.dados), [todas.dados]),
    disciplinas: todas.dados,
    disciplinasError: todas.erro,
    fetchingDisciplinas: todas.flBuscando,
    buscarDisciplinasMatriculadasCursadas: todas.buscar,
    relerDisciplinasMatriculadasCursadas: todas.reler,

    disciplinasPendentes: pendentes.dados,
    disciplinasPendentesError: pendentes.erro,
    fetchingDisciplinasPendentes: pendentes.flBuscando,
    buscarDisciplinasPendentes: pendentes.buscar,
    relerDisciplinasPendentes: pendentes.reler,

    disciplinasSub: sub.dados,
    disciplinasSubError: sub.erro,
    fetchingDisciplinasSub: sub.flBuscando,

    disciplinasQualificacao: qualificacao.dados,
    disciplinasQualificacaoError: qualificacao.erro,
    fetchingDisciplinasQualificacao: qualificacao.flBuscando,

    buscarDisciplinasNaoCurriculares,
    state: {
      disciplinasNaoCurriculares: naoCurriculares.dados ?? null,
      fetchingDisciplinasNaoCurriculares: flBuscandoNaoCurriculares,
      disciplinasNaoCurricularesError: naoCurriculares.erro ?? null,
    },
  };
}
