/*
 * Gathers the login operations behind one hook. It binds the context setters to realizarLogin and
 * hands token and course requests the result of acompanharSessao.
 */
import {useMemo} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {acompanharSessao} from './acompanharSessao';
import {buscarDadosCursosUsuario} from './buscarDados';
import {criarToken} from './criarToken';
import {realizarLogin} from './realizarLogin';
import {realizarLoginCaptacao, recriarTokenByPassManterLogado} from './tokensAvulsos';

export function useLoginService() {
  const {setUserDetail, setUltimoUsuario, setTipoAluno} = useGlobalContextService();
  const {getDadosLoginUsuario} = mainApi();
  // The object stays the same between renders as long as the setters and getDadosLoginUsuario do,
  // so that it can stand in dependency lists.
  return useMemo(() => {
    const contexto = {setUserDetail, setUltimoUsuario, setTipoAluno};
    return {
      realizarLogin: (nome: string, senha: string, flContaEscolhida?: boolean) =>
        realizarLogin(contexto, nome, senha, flContaEscolhida),
      // acompanharSessao() runs when the token is asked for, not when the object is built.
      criarToken: (nome: string, senha: string) => criarToken({nome, senha, aguardar: acompanharSessao()}),
      buscarDadosCursosUsuario: (nome: string) =>
        buscarDadosCursosUsuario({nome, aguardar: acompanharSessao()}),
      buscarListaUsuariosPorCpf: getDadosLoginUsuario,
      realizarLoginCaptacao,
      recriarTokenByPassManterLogado,
    };
  }, [getDadosLoginUsuario, setTipoAluno, setUltimoUsuario, setUserDetail]);
}
