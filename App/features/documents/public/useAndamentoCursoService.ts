/*
 * Passes on just two of the main API's calls.
 */
import {mainApi} from '@/api/main/MainApi';

export function useAndamentoCursoService() {
  const {getAndamentoDoCurso, getAcompanhamentoExtensao} = mainApi();
  return {getAndamentoDoCurso, getAcompanhamentoExtensao};
}
