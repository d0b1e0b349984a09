import {useMainApi} from '../../../api/main/MainApi';

/** The requests for the student's progress in the course. */
export function useAndamentoCursoService() {
  const {getAndamentoDoCurso, getAcompanhamentoExtensao} = useMainApi();
  return {getAndamentoDoCurso, getAcompanhamentoExtensao};
}
