/*
 * Hands on one call of the main API unchanged, under another name.
 */
import {mainApi} from '@/api/main/MainApi';

export function useInternetPatrocinadaService() {
  const {getAutorizaInternetPatrocinada} = mainApi();
  return {consultarAcessoInternetPatrocinada: getAutorizaInternetPatrocinada};
}
