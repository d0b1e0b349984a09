import type {PerfilUsuario, RegraAcesso} from '../../../api/main/acessoTypes';
import {MainApi} from '../../../api/main/MainApi';
import {authApi} from '../../../core/auth/AuthApi';
import type {ApiResponse, SuccessfulResponse} from '../../../core/http/types';
import type {UserDetail} from '../../../core/session/types';
import {nomeDeLogin} from '../../../core/texts/nomeDeLogin';
import type {Login} from './Login';
import type {LoginLog} from './useLoginLogService';
import {mensagensDeFalha} from './mensagensDeFalha';
import {gerenciarRegrasAtivas, type RegraAtiva} from './regrasAtivas';

const api = MainApi.create();

/** The HTTP layer's own words, which are English, are for the log alone. */
const comMotivo = (mensagem: string, {originalError}: ApiResponse) =>
  `${mensagem} ${originalError?.message ?? ''}`;

/** The person's accounts; nothing when they can't be had, which ends no login. */
export async function buscarDadosCursosUsuario(
  {nome, aguardar}: Pick<Login, 'nome' | 'aguardar'>,
  log: Pick<LoginLog, 'loginFalha'>,
): Promise<SuccessfulResponse<PerfilUsuario[]> | undefined> {
  const username = nomeDeLogin(nome);
  const resposta = await aguardar(api.getDadosLoginUsuario(username));
  if (resposta.ok && resposta.data?.length) return resposta;
  log.loginFalha(username, comMotivo(mensagensDeFalha.contas, resposta));
  return undefined;
}

/** Both go out before it is known whether the person has to choose an account first: then neither answer counts. */
export const pedirUsuarioERegras = (flSemEscolha: Promise<boolean>) => ({
  usuario: authApi.getUserDetails(flSemEscolha),
  regras: api.getRegraAcesso(flSemEscolha),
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

/** The rules that apply now. */
export async function regrasPendentes(
  {nome, aguardar}: Login,
  log: LoginLog,
  regras: Promise<ApiResponse<RegraAcesso[]>>,
): Promise<RegraAtiva[]> {
  const {ok, data} = await aguardar(regras);
  // An empty answer doesn't mean that there are no rules: a mandatory one would be passed by.
  if (ok && data) return gerenciarRegrasAtivas(data) ?? [];
  log.loginFalha(nome, mensagensDeFalha.regras);
  throw new Error(mensagensDeFalha.regras);
}

/** The home screen hides some banners from some kinds of student, and all of them while the kind is unknown. */
export async function buscarTipoAluno({aguardar, contexto}: Login): Promise<void> {
  const {ok, data} = await aguardar(api.getTipoAluno());
  contexto.setTipoAluno((ok && data) || '');
}
