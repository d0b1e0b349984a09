import {authApi, type TokenLogin} from '../../../core/auth/AuthApi';
import type {SuccessfulResponse} from '../../../core/http/types';
import {mayBeRefusal, wasRefused} from '../../../core/http/wasRefused';
import {session} from '../../../core/session/session';
import {nomeDeLogin} from '../../../core/texts/nomeDeLogin';
import type {Login} from './Login';
import {mensagensDeFalha} from './mensagensDeFalha';

/** Puts the new login in the place of the one before and gets its token, with which all further requests go out. */
export async function criarToken({
  nome,
  senha,
  aguardar,
}: Pick<Login, 'nome' | 'senha' | 'aguardar'>): Promise<SuccessfulResponse<TokenLogin>> {
  const username = nomeDeLogin(nome);
  // Before anything is blanked: the app may be closed halfway, and must then find this login again.
  void session.openLogin(username);
  void session.tentarCredenciais(username, senha);
  // Not waited for: storage serves in the order of the calls, so that no new token can be blanked by it.
  void session.clear();

  const resposta = await aguardar(authApi.createToken({username, password: senha}));
  if (!resposta.ok || !resposta.data?.token) {
    if (wasRefused(resposta)) void session.closeLogin();
    throw new Error(mayBeRefusal(resposta) ? mensagensDeFalha.token : mensagensDeFalha.semServico);
  }
  void session.storeTokens(resposta.data);
  return resposta;
}
