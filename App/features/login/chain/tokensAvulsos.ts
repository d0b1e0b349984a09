import {authApi, type TokenLogin} from '../../../core/auth/AuthApi';
import type {SuccessfulResponse} from '../../../core/http/types';
import {naSessao} from '../../../core/session/naSessao';
import {session} from '../../../core/session/session';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {nomeDeLogin} from '../../../core/texts/nomeDeLogin';
import {mensagensDeFalha} from './mensagensDeFalha';

/** The token answer, or nothing: after a failure, and when the session has changed meanwhile. */
async function pedirToken(
  username: string,
  password: string,
): Promise<SuccessfulResponse<TokenLogin> | undefined> {
  const isCurrent = naSessao();
  const resposta = await authApi.createToken({username, password});
  return isCurrent() && resposta.ok && resposta.data?.token ? resposta : undefined;
}

/**
 * Signs the app in with the recruitment service account, for people who are no students. Gives nothing when that has
 * failed. With `flSalvar` false the tokens are only handed over.
 */
export async function realizarLoginCaptacao(
  flSalvar = true,
): Promise<SuccessfulResponse<TokenLogin> | undefined> {
  const {usernameCaptacao, passwordCaptacao, passwordCaptacaoHmg, isDevOuHmg} = EnvironmentConfig;
  const resposta = await pedirToken(usernameCaptacao, isDevOuHmg ? passwordCaptacaoHmg : passwordCaptacao);
  if (resposta?.data && flSalvar) void session.storeServiceTokens(resposta.data);
  return resposta;
}

/** Gets the signed-in student a new token, and leaves everything else as it is. */
export async function recriarTokenByPassManterLogado(
  nome: string,
  senha: string,
): Promise<SuccessfulResponse<TokenLogin>> {
  const username = nomeDeLogin(nome);
  const resposta = await pedirToken(username, senha);
  if (!resposta?.data) throw new Error(mensagensDeFalha.token);
  void session.setCredenciais(username, senha);
  void session.storeTokens(resposta.data);
  return resposta;
}
