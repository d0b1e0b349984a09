/*
 * Bundles the login requests for use in components and records the access of applicants, who have
 * no login that `aguardar` could follow.
 */
import {mainApi} from '@/api/main/MainApi';
import {authApi} from '@/core/auth/AuthApi';
import {unawaited} from '@/core/basics/unawaited';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {gerarTokenMicroService} from './gerarTokenMicroService';
import {entradasDaSessao, registrarAcesso} from './sessaoAcesso';

const FALHA = 'Falha ao gerar os dados da sessão, por favor, tente novamente.';

/** For applicants, whom this doesn't sign in. */
export async function salvarSessao(usuario: string, token: string, callback: () => void): Promise<void> {
  // Captured before the request, so that an answer for a session that has ended is rejected
  // instead of stored.
  const isCurrent = captureSession();
  const sessao = await registrarAcesso(usuario, token);
  if (!sessao?.id || !isCurrent()) throw new Error(FALHA);
  // Stored beside the usual entries, it holds the same id for the visitor.
  const visitante = ['idSessaoVisitante', String(sessao.id)] as const;
  // `finally` runs the callback even if writing fails, but not before the attempt is over.
  void unawaited(keyValue.multiSet([...entradasDaSessao(sessao), visitante]).finally(callback));
}

export function useAutenticacaoService() {
  const {getDadosLoginUsuario} = mainApi();
  return {
    autenticar: (username: string, password: string) => authApi.createToken({username, password}),
    salvarSessao,
    buscarDadosCursosUsuario: getDadosLoginUsuario,
    buscarDetalhesUsuario: authApi.getUserDetails,
    gerarTokenMicroService,
  };
}
