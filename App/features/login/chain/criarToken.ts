import {GatewayTokenApi} from '../../../api/gateway/GatewayTokenApi';
import {authApi, type TokenLogin} from '../../../core/auth/AuthApi';
import type {ApiResponse} from '../../../core/http/types';
import {wasRefused} from '../../../core/http/wasRefused';
import {keyValue} from '../../../core/platform/keyValue';
import {limparSessaoAnterior} from '../../../core/profile/logout';
import {session} from '../../../core/session/session';
import {validarCpf} from '../../../core/texts/documents';
import {formatUsername} from '../../../core/texts/formatUsername';
import {nomeDeLogin} from '../../../core/texts/nomeDeLogin';
import type {Aguardar} from './acompanharSessao';
import {mensagensDeFalha} from './mensagensDeFalha';

type Credenciais = Readonly<{nome: string; senha: string; aguardar: Aguardar}>;

/** Puts the new login in the place of the one before and gets its token, with which all further requests go out. */
export async function criarToken({nome, senha, aguardar}: Credenciais): Promise<ApiResponse<TokenLogin>> {
  const username = nomeDeLogin(nome);
  void session.setCredenciais(username, senha);
  // Before anything is blanked: the app may be closed halfway, and must then find this login again.
  void session.openLogin(username);
  await aguardar(limparSessaoAnterior());

  const resposta = await aguardar(authApi.createToken({username, password: senha}));
  if (!resposta.ok || !resposta.data?.token) {
    if (wasRefused(resposta)) void session.closeLogin();
    throw new Error(mensagensDeFalha.token);
  }
  void session.storeTokens(resposta.data);
  return resposta;
}

/** The microservice gateway's token for an account. Its clients manage without. */
export async function criarTokenMicroServico(
  {senha, aguardar}: Omit<Credenciais, 'nome'>,
  cdUsuario: string | undefined,
): Promise<void> {
  if (!cdUsuario || validarCpf(cdUsuario)) return;
  const token = GatewayTokenApi.create().createToken(formatUsername(cdUsuario), senha);
  const {ok, data} = await aguardar(token);
  if (!ok || !data?.access_token) return;
  await keyValue.multiSet([
    ['msToken', data.access_token],
    ['msRefreshToken', data.refresh_token ?? ''],
  ]);
}
