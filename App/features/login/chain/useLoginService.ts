import {useMemo} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {realizarLogin} from './realizarLogin';
import {realizarLoginCaptacao, recriarTokenByPassManterLogado} from './tokensAvulsos';

/** Everything that gets a token for somebody. */
export function useLoginService() {
  const {setUserDetail, setUltimoUsuario, setTipoAluno} = useGlobalContextService();
  const {getDadosLoginUsuario} = useMainApi();
  return useMemo(() => {
    const contexto = {setUserDetail, setUltimoUsuario, setTipoAluno};
    return {
      /** See `realizarLogin.ts`: false means that the caller does nothing more. */
      realizarLogin: (nome: string, senha: string, flContaEscolhida?: boolean) =>
        realizarLogin(contexto, nome, senha, flContaEscolhida),
      buscarListaUsuariosPorCpf: getDadosLoginUsuario,
      realizarLoginCaptacao,
      recriarTokenByPassManterLogado,
    };
  }, [getDadosLoginUsuario, setTipoAluno, setUltimoUsuario, setUserDetail]);
}
