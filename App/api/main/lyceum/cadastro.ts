/*
 * Reads the student's personal record and status, and the lists from which a form for that record
 * is filled. The methods only read and don't depend on each other, except that towns are asked for
 * by state. Most answers are given a type by a converter, while a few are passed on just as
 * `api.get` returns them.
 */
import {asList, asNumber, asRecord, asText} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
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

export const cadastroEndpoints = (api: ApiClient) => ({
  // One record, with field names such as `nome_compl`. `getDadosGeraisECadastrais` reads another
  // path and gives a list with names such as `nomeAluno`, so the two can't replace each other.
  getDadosCadastrais: () =>
    api.get(path`${lyceum}/servicos/dados-cadastrais/`).then(asRecord<DadosCadastrais>),
  // No converter here, so the caller has to check the answer's shape itself.
  getDadosMailbox: () => api.get(path`${lyceum}/servicos/dados-mailbox`),
  getDadosGeraisECadastrais: () =>
    api.get(path`${lyceum}/aluno/dados_cadastrais`).then(asList<DadosGeraisECadastrais>),
  // Sends the same request as `getDadosGeraisECadastrais`, so a change to the path or the row type
  // belongs in both.
  getDadosCadastraisCartavia: () =>
    api.get(path`${lyceum}/aluno/dados_cadastrais`).then(asList<DadosGeraisECadastrais>),
  getIdadeAluno: () => api.get(path`${lyceum}/aluno/idade`).then(asNumber),
  getStatusAluno: () =>
    api.get(path`${lyceum}/aluno/status-atual-aluno`).then(asRecord<{situacaoAluno?: string}>),
  getTipoAluno: () => api.get(path`${lyceum}/palvinco/tipo-aluno`).then(asText),
  buscarPoloAluno: () => api.get(path`${lyceum}/aluno/polo`).then(asRecord<PoloAluno>),

  getRecuperaDadosEstado: () => api.get(path`${lyceum}/servicos/recupera-dados-estado`).then(asList<Estado>),
  // `uf` is the `UF` of a row from `getRecuperaDadosEstado`: "SP" gives a path that ends in
  // `/recupera-dados-cidade/SP`.
  getCidadesPorEstado: (uf: string) =>
    api.get(path`${lyceum}/servicos/recupera-dados-cidade/${uf}`).then(asList<Cidade>),
  getDadosPaisEstrangeiro: () =>
    api.get(path`${lyceum}/servicos/recupera-dados-pais-estrangeiro`).then(asList<Pais>),
  getNacionalidades: () => api.get(path`${lyceum}/nacionalidade/`).then(asList<Nacionalidade>),
  getTipoFormacaoEnsinoMedio: () => api.get(path`${lyceum}/aluno/tipo-formacao-ensino-medio`),
  getListaEnsinoMedio: () =>
    api.get(path`${lyceum}/servicos/lista-ensino-medio`).then(asList<TipoEnsinoMedio>),
  getListaEscolasValidacao: () => api.get(path`${lyceum}/servicos/lista-escolas`),
  getListaCorRaca: () => api.get(path`${lyceum}/servicos/lista-cor-raca`).then(asList<CorRaca>),
  getListaNecessidadesEspeciais: () =>
    api.get(path`${lyceum}/servicos/lista-necessidades-especiais`).then(asList<NecessidadeEspecial>),
});
