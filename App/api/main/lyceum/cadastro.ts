import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
import type {
  Cidade,
  CorRaca,
  DadosCadastrais,
  DadosGeraisECadastrais,
  Estado,
  Nacionalidade,
  NecessidadeEspecial,
  Pais,
  PoloAluno,
  TipoEnsinoMedio,
} from './cadastroTypes';

const lyceum = raw(ApiPrefixes.lyceumBaseApi);

/** The student's registration data, and the lists that its forms offer. */
export const cadastroEndpoints = (api: ApiClient) => ({
  getDadosCadastrais: () => api.get<DadosCadastrais>(path`${lyceum}/servicos/dados-cadastrais/`),
  getDadosMailbox: () => api.get(path`${lyceum}/servicos/dados-mailbox`),
  /** The academic record is the first element. */
  getDadosGeraisECadastrais: () => api.get<DadosGeraisECadastrais[]>(path`${lyceum}/aluno/dados_cadastrais`),
  getDadosCadastraisCartavia: () => api.get<DadosGeraisECadastrais[]>(path`${lyceum}/aluno/dados_cadastrais`),
  getIdadeAluno: () => api.get<number | string>(path`${lyceum}/aluno/idade`),
  getStatusAluno: () => api.get<{situacaoAluno?: string}>(path`${lyceum}/aluno/status-atual-aluno`),
  getTipoAluno: () => api.get<string>(path`${lyceum}/palvinco/tipo-aluno`),
  buscarPoloAluno: () => api.get<PoloAluno>(path`${lyceum}/aluno/polo`),

  getRecuperaDadosEstado: () => api.get<Estado[]>(path`${lyceum}/servicos/recupera-dados-estado`),
  getCidadesPorEstado: (uf: string) =>
    api.get<Cidade[]>(path`${lyceum}/servicos/recupera-dados-cidade/${uf}`),
  getDadosPaisEstrangeiro: () => api.get<Pais[]>(path`${lyceum}/servicos/recupera-dados-pais-estrangeiro`),
  getNacionalidades: () => api.get<Nacionalidade[]>(path`${lyceum}/nacionalidade/`),
  getTipoFormacaoEnsinoMedio: () => api.get(path`${lyceum}/aluno/tipo-formacao-ensino-medio`),
  getListaEnsinoMedio: () => api.get<TipoEnsinoMedio[]>(path`${lyceum}/servicos/lista-ensino-medio`),
  getListaEscolasValidacao: () => api.get(path`${lyceum}/servicos/lista-escolas`),
  getListaCorRaca: () => api.get<CorRaca[]>(path`${lyceum}/servicos/lista-cor-raca`),
  getListaNecessidadesEspeciais: () =>
    api.get<NecessidadeEspecial[]>(path`${lyceum}/servicos/lista-necessidades-especiais`),
});
