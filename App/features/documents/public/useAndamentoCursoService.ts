import {useMainApi} from '../../../api/main/MainApi';

/** How far the student has come towards the end of the course. */
export function useAndamentoCursoService() {
  const {getAndamentoDoCurso, getAcompanhamentoExtensao} = useMainApi();
  return {getAndamentoDoCurso, getAcompanhamentoExtensao};
}
