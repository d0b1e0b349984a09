import {path, raw} from '../../core/http/path';
import type {ApiClient} from '../../core/http/types';
import {ApiPrefixes} from '../../core/settings/ApiPrefixes';
import type {Codigo} from '../types';
import type {EscolhaCartavia, NovaEscolhaCartavia, PerfilUsuario, RegraAcesso} from './acessoTypes';

const acesso = raw(ApiPrefixes.controleAcessoBaseApi);
const iam = raw(ApiPrefixes.iamApi);

/** Access rules, a person's accounts and photo, and the choice of study material. */
export const acessoEndpoints = (api: ApiClient) => ({
  getUltimaEscolhaCartavia: () => api.get<EscolhaCartavia>(path`${acesso}/impressao-material/ultima-escolha`),
  postEscolhaCartavia: (escolha: NovaEscolhaCartavia) =>
    api.post(path`${acesso}/impressao-material`, escolha),
  getControleInternetPatrocinada: () => api.get(path`${acesso}/ctrl-internet-patrocinada/`),

  getIdFotoPeloCentralAnexo: (cdUsuario: string) =>
    api.get<{idCentralAnexo?: Codigo | null}>(path`${acesso}/usuario-foto/${cdUsuario}`),
  /** Makes an uploaded file the profile photo. */
  getAlterarImagemFotoPerfil: ({idCentralAnexo}: {idCentralAnexo: Codigo}) =>
    api.get(path`${acesso}/usuario-foto/alterar-imagem/${idCentralAnexo}`, {skipAuthorization: false}),

  getRegraAcesso: () => api.get<RegraAcesso[]>(path`${acesso}/usuario-regra`),
  /** Status 200 when the user has the rule, 204 when not. */
  verificaStatusRegra: (nmRegra: string) => api.get(path`${acesso}/usuario-regra/existe-regra/${nmRegra}`),
  deleteRegra: (nmRegra: string) => api.delete(path`${acesso}/usuario-regra/existe-regra/${nmRegra}`),
  deleteContrato: () => api.delete(path`${acesso}/usuario-regra/existe-regra/ACEITE_CONTRATO`),

  /** The accounts of a login name or CPF. */
  getDadosLoginUsuario: (login: string) =>
    api.get<PerfilUsuario[]>(path`${acesso}/usuario/usuarios/${login}`),
  /** How many accounts the signed-in person has. */
  getQtdUsuarios: () => api.get<{qtdUsuario: number}>(path`${iam}usuario/quantidade-usuarios`),
});
