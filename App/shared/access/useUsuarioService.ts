/*
 * A thin hook that only renames a request of the main API.
 */
import {mainApi} from '@/api/main/MainApi';

export function useUsuarioService() {
  const {getDadosCadastrais} = mainApi();
  return {buscarDadosCadastrais: getDadosCadastrais};
}
