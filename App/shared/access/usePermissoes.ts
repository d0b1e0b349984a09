import type {Permissao} from '../../core/auth/permissoes';
import {useSharedRequest} from '../../core/hooks/SharedRequests';
import {useLoad} from '../../core/hooks/useLoad';
import {getCachePermissoesSistema} from './permissoes';

/** What the signed-in student may use. Asks when the component that uses it is first drawn. */
export function usePermissoes() {
  const buscarPermissoes = useSharedRequest(getCachePermissoesSistema);
  const {data: permissoes, flFetching} = useLoad(async () => ({ok: true, data: await buscarPermissoes()}));
  const isPermitido = (chave: Permissao) => permissoes?.[chave] === true;
  return {permissoes, isPermitido, flFetching};
}
