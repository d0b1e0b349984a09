import type {PerfilUsuario, RegraAcesso} from '@/api/main/acessoTypes';
import {mainApi} from '@/api/main/MainApi';
import {authApi} from '@/core/auth/AuthApi';
import type {ApiResponse, SuccessfulResponse} from '@/core/http/types';
import type {UserDetail} from '@/core/session/types';
import {loginNameOf} from '@/core/texts/loginNameOf';
import type {Login} from './Login';
import {loginLog} from './useLoginLogService';
import {mensagensDeFalha} from './mensagensDeFalha';
import {gerenciarRegrasAtivas, type RegraAtiva} from './regrasAtivas';

/** Only for the usage log: the technical reason is in English. */
const comMotivo = (mensagem: string, {originalError}: ApiResponse) =>
  `${mensagem} ${originalError?.message ?? ''}`;

/** If the accounts can't be loaded, the login goes on without them. */
export async function buscarDadosCursosUsuario({
  nome,
  aguardar,
}: Pick<Login, 'nome' | 'aguardar'>): Promise<SuccessfulResponse<PerfilUsuario[]> | undefined> {
  const username = loginNameOf(nome);
  const resposta = await aguardar(mainApi().getDadosLoginUsuario(username));
  if (resposta.ok && resposta.data?.length) return resposta;
  loginLog.loginFalha(username, comMotivo(mensagensDeFalha.contas, resposta));
  return undefined;
}

/** Requested early to save time. If `flSemEscolha` resolves with false, the answers aren't used. */
export const pedirUsuarioERegras = (flSemEscolha: Promise<boolean>) => ({
  usuario: authApi.getUserDetails(flSemEscolha),
  regras: mainApi().getRegraAcesso(flSemEscolha),
});

export async function lerUserDetail(
  {nome, aguardar}: Login,
  usuario: Promise<ApiResponse<UserDetail>>,
): Promise<UserDetail> {
  const resposta = await aguardar(usuario);
  if (resposta.ok && resposta.data) return resposta.data;
  loginLog.loginFalha(nome, comMotivo(mensagensDeFalha.usuario, resposta));
  throw new Error(resposta.status === undefined ? mensagensDeFalha.semServico : mensagensDeFalha.usuario);
}

export async function regrasPendentes(
  {nome, aguardar}: Login,
  regras: Promise<ApiResponse<RegraAcesso[]>>,
): Promise<RegraAtiva[]> {
  const {ok, data} = await aguardar(regras);
  // If an empty answer meant "no rules", the student could get past a mandatory rule.
  if (ok && data) return gerenciarRegrasAtivas(data) ?? [];
  loginLog.loginFalha(nome, mensagensDeFalha.regras);
  throw new Error(mensagensDeFalha.regras);
}

/** Sets a value even after a failure, because the home screen waits for it before it shows its banners. */
export async function buscarTipoAluno({aguardar, contexto}: Login): Promise<void> {
  const {ok, data} = await aguardar(mainApi().getTipoAluno());
  contexto.setTipoAluno((ok && data) || '');
}
