import {useState} from 'react';

import type {PerfilUsuario} from '@/api/main/acessoTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {filtrarPerfisComPermissao} from '@/core/profile/currentProfile';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useLoginService} from '../chain/useLoginService';

/**
 * Gives the accounts that the person can choose from. During a login these are `perfis`. Otherwise they are loaded by
 * the CPF of the signed-in student.
 */
export function useContas(perfis: PerfilUsuario[] | undefined) {
  const {userDetail} = useGlobalContextService();
  const {buscarListaUsuariosPorCpf} = useLoginService();
  // Keeps the CPF of the first render, because a failed login to another account may leave that account's record in
  // the context.
  const [cpf] = useState(userDetail?.cpf);

  const {data, flFetching} = useLoad(async (): Promise<LoadAnswer<PerfilUsuario[]>> => {
    if (perfis || !cpf) return {ok: Boolean(perfis), data: perfis};
    return buscarListaUsuariosPorCpf(cpf);
  });
  const flBuscando = !perfis && flFetching;
  return {
    /** Undefined while the accounts are loading. Empty if they couldn't be loaded. */
    contas: flBuscando ? undefined : filtrarPerfisComPermissao(perfis ?? data),
    flFetching: flBuscando,
  };
}
