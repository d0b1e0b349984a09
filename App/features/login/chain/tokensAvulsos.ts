import {authApi, type TokenLogin} from '@/core/auth/AuthApi';
import type {SuccessfulResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {loginNameOf} from '@/core/texts/loginNameOf';
import {mensagensDeFalha} from './mensagensDeFalha';

/**
 * Requests a token. Gives undefined if the request fails, or if the student has signed out or started another login
 * meanwhile.
 */
async function pedirToken(
  username: string,
  password: string,
): Promise<SuccessfulResponse<TokenLogin> | undefined> {
  const isCurrent = captureSession();
  const resposta = await authApi.createToken({username, password});
  return isCurrent() && resposta.ok && resposta.data?.token ? resposta : undefined;
}

/**
 * Gets tokens for somebody who applies for a place at the university. Such a person has no account yet, so the app
 * signs in with an account that is only meant for this purpose. Gives undefined if that fails. If `flSalvar` is
 * false, the tokens are returned but not stored.
 */
export async function realizarLoginCaptacao(
  flSalvar = true,
): Promise<SuccessfulResponse<TokenLogin> | undefined> {
  const {usernameCaptacao, passwordCaptacao, passwordCaptacaoHmg, isDevOuHmg} = EnvironmentConfig;
  const resposta = await pedirToken(usernameCaptacao, isDevOuHmg ? passwordCaptacaoHmg : passwordCaptacao);
  if (resposta?.data && flSalvar) void session.storeServiceTokens(resposta.data);
  return resposta;
}

/**
 * Gets a new token for the student who is signed in, and stores it with the login name and the password that were
 * used. The student stays signed in.
 */
export async function recriarTokenByPassManterLogado(
  nome: string,
  senha: string,
): Promise<SuccessfulResponse<TokenLogin>> {
  const username = loginNameOf(nome);
  const resposta = await pedirToken(username, senha);
  if (!resposta?.data) throw new Error(mensagensDeFalha.token);
  void session.setCredentials(username, senha);
  void session.storeTokens(resposta.data);
  return resposta;
}
