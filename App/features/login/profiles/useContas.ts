import {useState} from 'react';

import type {PerfilUsuario} from '../../../api/main/acessoTypes';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {useLoad} from '../../../core/hooks/useLoad';
import {filtrarPerfisComPermissao} from '../../../core/profile/currentProfile';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {useLoginService} from '../chain/useLoginService';

/** The accounts to choose from: those that the login has found, or else those of the signed-in person's CPF. */
export function useContas(perfis: PerfilUsuario[] | undefined) {
  const {userDetail} = useGlobalContextService();
  const {buscarListaUsuariosPorCpf} = useLoginService();
  // A choice that fails leaves another account's record in the context.
  const [cpf] = useState(userDetail?.cpf);

  const {data, flFetching} = useLoad(async (): Promise<LoadAnswer<PerfilUsuario[]>> => {
    if (perfis || !cpf) return {ok: Boolean(perfis), data: perfis};
    return buscarListaUsuariosPorCpf(cpf);
  });
  const flBuscando = !perfis && flFetching;
  return {
    /** Unset until they are known; none after a failure. */
    contas: flBuscando ? undefined : filtrarPerfisComPermissao(perfis ?? data),
    flFetching: flBuscando,
  };
}
