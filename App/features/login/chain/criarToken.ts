import {authApi, type TokenLogin} from '@/core/auth/AuthApi';
import type {SuccessfulResponse} from '@/core/http/types';
import {mayBeRefusal, wasRefused} from '@/core/http/wasRefused';
import {session} from '@/core/session/session';
import {loginNameOf} from '@/core/texts/loginNameOf';
import type {Login} from './Login';
import {mensagensDeFalha} from './mensagensDeFalha';

export async function criarToken({
  nome,
  senha,
  aguardar,
}: Pick<Login, 'nome' | 'senha' | 'aguardar'>): Promise<SuccessfulResponse<TokenLogin>> {
  const username = loginNameOf(nome);
  // First of all: if the app is closed during the login, its next start goes on with this login.
  void session.openLogin(username);
  void session.tryCredentials(username, senha);
  // The storage works in order, so this doesn't delete the new token, which is stored later.
  void session.clear();

  const resposta = await aguardar(authApi.createToken({username, password: senha}));
  if (!resposta.ok || !resposta.data?.token) {
    if (wasRefused(resposta)) void session.closeLogin();
    throw new Error(mayBeRefusal(resposta) ? mensagensDeFalha.token : mensagensDeFalha.semServico);
  }
  void session.storeTokens(resposta.data);
  return resposta;
}
