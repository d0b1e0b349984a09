import {mainApi} from '@/api/main/MainApi';
import {gerenciarRegrasAtivas} from '../chain/regrasAtivas';

/** Access rules tell what a student must or should do before using the app. */
export function useRegraAcessoService() {
  const {getRegraAcesso} = mainApi();
  return {buscarRegrasAcesso: getRegraAcesso, gerenciarRegrasAtivas};
}
