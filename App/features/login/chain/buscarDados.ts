import type {PerfilUsuario, RegraAcesso} from '@/api/main/acessoTypes';
import {mainApi} from '@/api/main/MainApi';
import {authApi} from '@/core/auth/AuthApi';
import type {ApiResponse, SuccessfulResponse} from '@/core/http/types';
import type {UserDetail} from '@/core/session/types';
import {loginNameOf} from '@/core/texts/loginNameOf';
import type {Login} from './Login';
import {mensagensDeFalha} from './mensagensDeFalha';
import {gerenciarRegrasAtivas, type RegraAtiva} from './regrasAtivas';
import type {LoginLog} from './useLoginLogService';

/**
 * Adds the technical reason of a failed request. It is in English and only meant for the usage log, not for the
 * student.
 */
const comMotivo = (mensagem: string, {originalError}: ApiResponse) =>
  `${mensagem} ${originalError?.message ?? ''}`;

/**
 * Gets the person's accounts, one for each course. Gives undefined if that fails; the login then goes on without
 * them.
 */
export async function buscarDadosCursosUsuario(
  {nome, aguardar}: Pick<Login, 'nome' | 'aguardar'>,
  log: Pick<LoginLog, 'loginFalha'>,
): Promise<SuccessfulResponse<PerfilUsuario[]> | undefined> {
  const username = loginNameOf(nome);
  const resposta = await aguardar(mainApi().getDadosLoginUsuario(username));
  if (resposta.ok && resposta.data?.length) return resposta;
  log.loginFalha(username, comMotivo(mensagensDeFalha.contas, resposta));
  return undefined;
}

/**
 * Requests the user's record and the access rules (what the student must do before using the app). This is done
 * early, to save time. If it turns out that the person first has to choose one of several accounts, `flSemEscolha`
 * resolves with false, and the answers aren't used.
 */
export const pedirUsuarioERegras = (flSemEscolha: Promise<boolean>) => ({
  usuario: authApi.getUserDetails(flSemEscolha),
  regras: mainApi().getRegraAcesso(flSemEscolha),
});

export async function lerUserDetail(
  {nome, aguardar}: Login,
  log: LoginLog,
  usuario: Promise<ApiResponse<UserDetail>>,
): Promise<UserDetail> {
  const resposta = await aguardar(usuario);
  if (resposta.ok && resposta.data) return resposta.data;
  log.loginFalha(nome, comMotivo(mensagensDeFalha.usuario, resposta));
  throw new Error(resposta.status === undefined ? mensagensDeFalha.semServico : mensagensDeFalha.usuario);
}

/** Gives the access rules that apply now. They tell what the student must or should do before using the app. */
export async function regrasPendentes(
  {nome, aguardar}: Login,
  log: LoginLog,
  regras: Promise<ApiResponse<RegraAcesso[]>>,
): Promise<RegraAtiva[]> {
  const {ok, data} = await aguardar(regras);
  // An empty answer counts as a failure. If it meant "no rules", the student could get past a mandatory rule.
  if (ok && data) return gerenciarRegrasAtivas(data) ?? [];
  log.loginFalha(nome, mensagensDeFalha.regras);
  throw new Error(mensagensDeFalha.regras);
}

/**
 * Loads which kind of student this is. The home screen chooses some of its banners by it, and doesn't show them
 * before it is known.
 */
export async function buscarTipoAluno({aguardar, contexto}: Login): Promise<void> {
  const {ok, data} = await aguardar(mainApi().getTipoAluno());
  contexto.setTipoAluno((ok && data) || '');
}
