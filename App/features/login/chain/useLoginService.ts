import {useMemo} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {acompanharSessao} from './acompanharSessao';
import {buscarDadosCursosUsuario} from './buscarDados';
import {criarToken} from './criarToken';
import {realizarLogin} from './realizarLogin';
import {realizarLoginCaptacao, recriarTokenByPassManterLogado} from './tokensAvulsos';
import {useLoginLogService} from './useLoginLogService';

export function useLoginService() {
  const {setUserDetail, setUltimoUsuario, setTipoAluno} = useGlobalContextService();
  const {getDadosLoginUsuario} = mainApi();
  const log = useLoginLogService();
  return useMemo(() => {
    const contexto = {setUserDetail, setUltimoUsuario, setTipoAluno};
    return {
      realizarLogin: (nome: string, senha: string, flContaEscolhida?: boolean) =>
        realizarLogin(contexto, nome, senha, flContaEscolhida),
      criarToken: (nome: string, senha: string) => criarToken({nome, senha, aguardar: acompanharSessao()}),
      buscarDadosCursosUsuario: (nome: string) =>
        buscarDadosCursosUsuario({nome, aguardar: acompanharSessao()}, log),
      buscarListaUsuariosPorCpf: getDadosLoginUsuario,
      realizarLoginCaptacao,
      recriarTokenByPassManterLogado,
    };
  }, [getDadosLoginUsuario, log, setTipoAluno, setUltimoUsuario, setUserDetail]);
}
