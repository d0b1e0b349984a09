import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {
  CadastroAfiliado,
  ConfAfiliado,
  CupomGerado,
  CupomPalvinco,
  DetalheIndicacao,
} from './programasTypes';

const lyceum = raw(ApiPrefixes.lyceumBaseApi);

/** Referrals, the affiliate platform, and programmes with partners. */
export const programasEndpoints = (api: ApiClient) => ({
  buscarCupomPalvinco: (cdUsuario: string) =>
    api.get<CupomPalvinco[]>(path`${lyceum}/palvinco/cupom-unico-aluno-palvinco/${cdUsuario}`),
  gerarCupomPalvinco: () => api.get<CupomGerado[]>(path`${lyceum}/palvinco/gerar-cupom-unico-aluno-palvinco`),
  buscarCuponsUtilizados: () => api.get<CupomPalvinco[]>(path`${lyceum}/palvinco/cupons-utilizados`),
  buscarCuponsMatriculados: () => api.get<CupomPalvinco[]>(path`${lyceum}/palvinco/cupons-matriculados`),
  buscarCuponsDescontos: () => api.get<CupomPalvinco[]>(path`${lyceum}/palvinco/cupons-descontos`),
  buscarDetalheIndicacao: (id: Codigo) =>
    api.get<DetalheIndicacao[]>(path`${lyceum}/palvinco/detalhes-aplicacao-cupons-palvinco/${id}`),

  checkConfAfiliadoQm: () => api.post<ConfAfiliado>(path`${lyceum}/afiliado-qm/check-conf`, {}),
  loginUserAfiliadoQm: () => api.post<CadastroAfiliado>(path`${lyceum}/afiliado-qm/login-user`, {}),
  createUserAfiliadoQm: () => api.post<CadastroAfiliado>(path`${lyceum}/afiliado-qm/create-user`, {}),

  /** 1 for a student of the partner portal. */
  buscarUsuarioExistePortalParceiro: () => api.get<number>(path`${lyceum}/aluno/regra-portal-parceiro`),
  /** The first element is "1" for a study centre outside the Cartavia programme. */
  buscarGrupo: () => api.get<Codigo[]>(path`${lyceum}/portal-parceiro/grupo`),
  getPeriodoCartavia: () => api.get(path`${lyceum}/cartavia/periodo`),
  buscarCarrevoToken: () => api.get<{token?: string}>(path`${lyceum}/carrevo/token`),
  buscaInstituicaoAlunoELinkGuia: () =>
    api.get<{linkGuia?: string | null}>(path`${lyceum}/guia-academico-presencial/instituicao`),
});
