import {useMainApi} from '../../api/main/MainApi';

/** The student's registration data. */
export function useUsuarioService() {
  const {getDadosCadastrais} = useMainApi();
  return {buscarDadosCadastrais: getDadosCadastrais};
}
