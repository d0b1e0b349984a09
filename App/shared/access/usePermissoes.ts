/*
 * Loads the permissions when a component uses the hook, through a shared request.
 */
import type {Permissao} from '@/core/auth/permissoes';
import {useSharedRequest} from '@/core/hooks/SharedRequests';
import {useLoad} from '@/core/hooks/useLoad';
import {getCachePermissoesSistema} from './permissoes';

export function usePermissoes() {
  const fetchPermissoes = useSharedRequest(getCachePermissoesSistema);
  const {data: permissoes, flFetching} = useLoad(async () => ({ok: true, data: await fetchPermissoes()}));
  // Only the boolean true allows; a missing key, the text "true" or permissions still loading do
  // not.
  const isAllowed = (permissao: Permissao) => permissoes?.[permissao] === true;
  return {permissoes, isAllowed, flFetching};
}
