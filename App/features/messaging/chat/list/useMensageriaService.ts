/*
 * Narrows the main API to the call that loads conversation pages.
 */
import {mainApi} from '@/api/main/MainApi';

export function useMensageriaService() {
  const {listarMensagens} = mainApi();
  return {listarMensagens};
}
