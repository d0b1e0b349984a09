import {useMainApi} from '@/api/main/MainApi';

export function usePlanoEstudoService() {
  const {getPlanoEstudoDisciplinasMatriculadas} = useMainApi();
  return {buscarPlanoEstudoDisciplinasMatriculadas: getPlanoEstudoDisciplinasMatriculadas};
}
