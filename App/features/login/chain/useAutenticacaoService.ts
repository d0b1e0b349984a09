import {mainApi} from '@/api/main/MainApi';
import {authApi} from '@/core/auth/AuthApi';
import {unawaited} from '@/core/basics/unawaited';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {gerarTokenMicroService} from './gerarTokenMicroService';
import {entradasDaSessao, registrarAcesso} from './sessaoAcesso';

const FALHA = 'Falha ao gerar os dados da sessão, por favor, tente novamente.';

/**
 * Records in the usage log that an applicant has entered the app. This doesn't sign the applicant in. Calls
 * `callback` as soon as the phone has stored the id of the log's new row.
 */
export async function salvarSessao(usuario: string, token: string, callback: () => void): Promise<void> {
  const isCurrent = captureSession();
  const sessao = await registrarAcesso(usuario, token);
  if (!sessao?.id || !isCurrent()) throw new Error(FALHA);
  const visitante = ['idSessaoVisitante', String(sessao.id)] as const;
  void unawaited(keyValue.multiSet([...entradasDaSessao(sessao), visitante]).finally(callback));
}

/** The single steps of a sign-in, for screens that aren't part of the login. */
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
