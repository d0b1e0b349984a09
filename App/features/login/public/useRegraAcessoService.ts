import {useMainApi} from '../../../api/main/MainApi';
import {gerenciarRegrasAtivas} from '../chain/regrasAtivas';

/** What the user must or should do before using the app: fetch the rules, then take those active now. */
export function useRegraAcessoService() {
  const {getRegraAcesso} = useMainApi();
  return {buscarRegrasAcesso: getRegraAcesso, gerenciarRegrasAtivas};
}
