import {authApi, type TokenLogin} from '@/core/auth/AuthApi';
import type {SuccessfulResponse} from '@/core/http/types';
import {mayBeRefusal, wasRefused} from '@/core/http/wasRefused';
import {session} from '@/core/session/session';
import {loginNameOf} from '@/core/texts/loginNameOf';
import type {Login} from './Login';
import {mensagensDeFalha} from './mensagensDeFalha';

/** Starts a new login in place of the previous one and gets its token, which all further requests need. */
export async function criarToken({
  nome,
  senha,
  aguardar,
}: Pick<Login, 'nome' | 'senha' | 'aguardar'>): Promise<SuccessfulResponse<TokenLogin>> {
  const username = loginNameOf(nome);
  // Stores the new login before anything is deleted. If the app is closed during the login, its next start goes on
  // with this login.
  void session.openLogin(username);
  void session.tryCredentials(username, senha);
  // Deletes the tokens and the user data of the previous session, but not the login name and the password that were
  // just stored. The storage does its tasks one after the other, so the new token, which is stored later, isn't
  // deleted either.
  void session.clear();

  const resposta = await aguardar(authApi.createToken({username, password: senha}));
  if (!resposta.ok || !resposta.data?.token) {
    if (wasRefused(resposta)) void session.closeLogin();
    throw new Error(mayBeRefusal(resposta) ? mensagensDeFalha.token : mensagensDeFalha.semServico);
  }
  void session.storeTokens(resposta.data);
  return resposta;
}
