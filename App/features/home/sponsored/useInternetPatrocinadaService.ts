import {useMainApi} from '@/api/main/MainApi';

export function useInternetPatrocinadaService() {
  const {getAutorizaInternetPatrocinada} = useMainApi();
  return {consultarAcessoInternetPatrocinada: getAutorizaInternetPatrocinada};
}
