import {useState} from 'react';

import type {PerfilUsuario} from '@/api/main/acessoTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {filtrarPerfisComPermissao} from '@/core/profile/currentProfile';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useLoginService} from '../chain/useLoginService';

export function useContas(perfis: PerfilUsuario[] | undefined) {
  const {userDetail} = useGlobalContextService();
  const {buscarListaUsuariosPorCpf} = useLoginService();
  // A login to another account replaces `userDetail` while this screen is still open.
  const [cpf] = useState(userDetail?.cpf);

  const {data, flFetching} = useLoad(async (): Promise<LoadAnswer<PerfilUsuario[]>> => {
    if (perfis || !cpf) return {ok: Boolean(perfis), data: perfis};
    return buscarListaUsuariosPorCpf(cpf);
  });
  const flBuscando = !perfis && flFetching;
  return {
    // Undefined while the accounts are loading, empty if they couldn't be loaded.
    contas: flBuscando ? undefined : filtrarPerfisComPermissao(perfis ?? data),
    flFetching: flBuscando,
  };
}
