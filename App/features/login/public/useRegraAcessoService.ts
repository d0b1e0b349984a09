import {mainApi} from '@/api/main/MainApi';
import {gerenciarRegrasAtivas} from '../chain/regrasAtivas';

/**
 * Access rules tell what the user must or should do before using the app. Load them with `buscarRegrasAcesso`, then
 * pick those that are active now with `gerenciarRegrasAtivas`.
 */
export function useRegraAcessoService() {
  const {getRegraAcesso} = mainApi();
  return {buscarRegrasAcesso: getRegraAcesso, gerenciarRegrasAtivas};
}
