import {useMainApi} from '@/api/main/MainApi';

export function useAndamentoCursoService() {
  const {getAndamentoDoCurso, getAcompanhamentoExtensao} = useMainApi();
  return {getAndamentoDoCurso, getAcompanhamentoExtensao};
}
