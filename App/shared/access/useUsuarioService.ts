import {useMainApi} from '@/api/main/MainApi';

export function useUsuarioService() {
  const {getDadosCadastrais} = useMainApi();
  return {buscarDadosCadastrais: getDadosCadastrais};
}
