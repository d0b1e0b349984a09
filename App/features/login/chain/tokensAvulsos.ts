/*
 * Fetches tokens outside the login chain, for applicants and for a student who is already signed
 * in. Both ways go through `pedirToken`, which gives a response only if it holds a token and the
 * session is still the same.
 */
import {authApi, type TokenLogin} from '@/core/auth/AuthApi';
import type {SuccessfulResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {loginNameOf} from '@/core/texts/loginNameOf';
import {mensagensDeFalha} from './mensagensDeFalha';

async function pedirToken(
  username: string,
  password: string,
): Promise<SuccessfulResponse<TokenLogin> | undefined> {
  // Has to be captured before the request, or a sign-out during the wait would go unnoticed.
  const isCurrent = captureSession();
  const resposta = await authApi.createToken({username, password});
  return isCurrent() && resposta.ok && resposta.data?.token ? resposta : undefined;
}

/** Applicants have no account yet, so the app signs in with one that is only meant for them. */
export async function realizarLoginCaptacao(
  flSalvar = true,
): Promise<SuccessfulResponse<TokenLogin> | undefined> {
  const {usernameCaptacao, passwordCaptacao, passwordCaptacaoHmg, isDevOuHmg} = EnvironmentConfig;
  const resposta = await pedirToken(usernameCaptacao, isDevOuHmg ? passwordCaptacaoHmg : passwordCaptacao);
  // Stores the tokens without touching the student's credentials.
  if (resposta?.data && flSalvar) void session.storeServiceTokens(resposta.data);
  return resposta;
}

export async function recriarTokenByPassManterLogado(
  nome: string,
  senha: string,
): Promise<SuccessfulResponse<TokenLogin>> {
  const username = loginNameOf(nome);
  const resposta = await pedirToken(username, senha);
  // A refused password, an empty answer and a changed session all end here with the same text.
  if (!resposta?.data) throw new Error(mensagensDeFalha.token);
  void session.setCredentials(username, senha);
  void session.storeTokens(resposta.data);
  return resposta;
}
