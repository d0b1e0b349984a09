/*
 * Hands the agenda the main API's study plan call under a shorter name.
 */
import {mainApi} from '@/api/main/MainApi';

export function usePlanoEstudoService() {
  const {getPlanoEstudoDisciplinasMatriculadas} = mainApi();
  return {buscarPlanoEstudoDisciplinasMatriculadas: getPlanoEstudoDisciplinasMatriculadas};
}
