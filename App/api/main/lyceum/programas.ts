import {asList, asNumber, asRecord, asValues} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {
  CadastroAfiliado,
  ConfAfiliado,
  CupomGerado,
  CupomPalvinco,
  DetalheIndicacao,
} from './programasTypes';

const lyceum = raw(ApiPrefixes.lyceumBaseApi);

export const programasEndpoints = (api: ApiClient) => ({
  buscarCupomPalvinco: (cdUsuario: string) =>
    api.get(path`${lyceum}/palvinco/cupom-unico-aluno-palvinco/${cdUsuario}`).then(asList<CupomPalvinco>),
  gerarCupomPalvinco: () =>
    api.get(path`${lyceum}/palvinco/gerar-cupom-unico-aluno-palvinco`).then(asList<CupomGerado>),
  buscarCuponsUtilizados: () =>
    api.get(path`${lyceum}/palvinco/cupons-utilizados`).then(asList<CupomPalvinco>),
  buscarCuponsMatriculados: () =>
    api.get(path`${lyceum}/palvinco/cupons-matriculados`).then(asList<CupomPalvinco>),
  buscarCuponsDescontos: () => api.get(path`${lyceum}/palvinco/cupons-descontos`).then(asList<CupomPalvinco>),
  buscarDetalheIndicacao: (id: Codigo) =>
    api.get(path`${lyceum}/palvinco/detalhes-aplicacao-cupons-palvinco/${id}`).then(asList<DetalheIndicacao>),

  checkConfAfiliadoQm: () =>
    api.post(path`${lyceum}/afiliado-qm/check-conf`, {}).then(asRecord<ConfAfiliado>),
  loginUserAfiliadoQm: () =>
    api.post(path`${lyceum}/afiliado-qm/login-user`, {}).then(asRecord<CadastroAfiliado>),
  createUserAfiliadoQm: () =>
    api.post(path`${lyceum}/afiliado-qm/create-user`, {}).then(asRecord<CadastroAfiliado>),

  /** Gives 1 if the student is registered on the portal for the university's partners. */
  buscarUsuarioExistePortalParceiro: () =>
    api.get(path`${lyceum}/aluno/regra-portal-parceiro`).then(asNumber),
  /** The answer's first element is "1" if the student's study centre doesn't take part in Cartavia. */
  buscarGrupo: () => api.get(path`${lyceum}/portal-parceiro/grupo`).then(asValues<Codigo>),
  getPeriodoCartavia: () => api.get(path`${lyceum}/cartavia/periodo`),
  buscarCarrevoToken: () => api.get(path`${lyceum}/carrevo/token`).then(asRecord<{token?: string}>),
  buscaInstituicaoAlunoELinkGuia: () =>
    api.get(path`${lyceum}/guia-academico-presencial/instituicao`).then(asRecord<{linkGuia?: string | null}>),
});
