import {asList, asRecord} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {ApiClient, CallConfig} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../types';
import type {EscolhaCartavia, NovaEscolhaCartavia, PerfilUsuario, RegraAcesso} from './acessoTypes';

const acesso = raw(ApiPrefixes.controleAcessoBaseApi);
const iam = raw(ApiPrefixes.iamApi);

export const acessoEndpoints = (api: ApiClient) => ({
  getUltimaEscolhaCartavia: () =>
    api.get(path`${acesso}/impressao-material/ultima-escolha`).then(asRecord<EscolhaCartavia>),
  postEscolhaCartavia: (escolha: NovaEscolhaCartavia) =>
    api.post(path`${acesso}/impressao-material`, escolha),
  getControleInternetPatrocinada: () => api.get(path`${acesso}/ctrl-internet-patrocinada/`),

  getIdFotoPeloCentralAnexo: (cdUsuario: string) =>
    api.get(path`${acesso}/usuario-foto/${cdUsuario}`).then(asRecord<{idCentralAnexo?: Codigo | null}>),
  getAlterarImagemFotoPerfil: ({idCentralAnexo}: {idCentralAnexo: Codigo}) =>
    api.get(path`${acesso}/usuario-foto/alterar-imagem/${idCentralAnexo}`, {skipAuthorization: false}),

  getRegraAcesso: (needed?: CallConfig['needed']) =>
    api.get(path`${acesso}/usuario-regra`, undefined, {...WAITED_FOR, needed}).then(asList<RegraAcesso>),
  /** The server answers 200 if the rule applies to the student and 204 if it doesn't. */
  verificaStatusRegra: (nmRegra: string) => api.get(path`${acesso}/usuario-regra/existe-regra/${nmRegra}`),
  deleteRegra: (nmRegra: string) => api.delete(path`${acesso}/usuario-regra/existe-regra/${nmRegra}`),
  deleteContrato: () => api.delete(path`${acesso}/usuario-regra/existe-regra/ACEITE_CONTRATO`),

  getDadosLoginUsuario: (login: string) =>
    api.get(path`${acesso}/usuario/usuarios/${login}`, undefined, WAITED_FOR).then(asList<PerfilUsuario>),
  getQtdUsuarios: () => api.get(path`${iam}usuario/quantidade-usuarios`).then(asRecord<{qtdUsuario: number}>),
});
