import {asList, asRecord} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {Codigo} from '../types';
import type {
  CandidatoCaptacao,
  ContatoCandidato,
  DadosQualificacaoCandidato,
  InscricaoCaptacao,
  InscritoCandidato,
  InteresseCandidato,
  Rastreamento,
} from './candidatoTypes';
import {GatewayApiPrefixes} from './GatewayApiPrefixes';
import type {GatewayClient} from './GatewayBaseApi';

const captacao = raw(GatewayApiPrefixes.centralCaptacaoStandaloneApi);

/** The server requires the visitor id of an analytics service. The app has none and always sends this one. */
export const GOOGLE_ID = 'BC8.9.0701303643.0117560515';

export const candidatoEndpoints = (api: GatewayClient) => ({
  postGerarToken: (rastreamento: Rastreamento) =>
    api
      .post(path`${captacao}/candidato/gerarToken`, rastreamento, WAITED_FOR)
      .then(asRecord<{cdToken?: string}>),
  salvarInteressado: (cdToken: string, {idCurso, idEstado, idPais, idPolo}: InteresseCandidato) =>
    api.put(path`${captacao}/candidato/${cdToken}/interessado`, {
      curso: {idCurso},
      estado: {idEstado},
      pais: {idPais},
      polo: {idPolo},
    }),
  contato: (contato: ContatoCandidato, cdToken: string) =>
    api.put(path`${captacao}/candidato/${cdToken}/contato`, contato),
  inscrito: ({cdCpf, dsEmail, nmCandidato, nrTelefone}: InscritoCandidato, cdToken: string) =>
    api.put(path`${captacao}/candidato/${cdToken}/inscrito`, {cdCpf, dsEmail, nmCandidato, nrTelefone}),
  realizarInscricao: (dados: DadosQualificacaoCandidato, cdToken: string) =>
    api
      .put(path`${captacao}/candidato/${cdToken}/qualificado`, qualificacao(dados))
      .then(asRecord<CandidatoCaptacao>),
  putFormaPagamentoCandidato: (cdToken: string, idFormaPgto: Codigo) =>
    api.put(path`${captacao}/candidato/${cdToken}/forma-pagamento/${idFormaPgto}`),

  /** The server answers 404 if the CPF has no application. */
  postListaConcursoLyceum: (body: {cdCpf: string}) =>
    api.post(path`${captacao}/central-captacao/lista-concurso-lyceum`, body).then(asList<InscricaoCaptacao>),
  deleteInscricao: (cdCandidato: Codigo) =>
    api.delete(path`${captacao}/central-captacao/candidato/${cdCandidato}`),
});

/** The server refuses an application without the fields that are always null here. */
const qualificacao = (dados: DadosQualificacaoCandidato) => ({
  cdTipoIngresso: dados.cdTipoIngresso,
  sgGenero: dados.sgGenero,
  dtNascimento: dados.dtNascimento,
  cdCep: dados.cdCep,
  dsEndereco: dados.dsEndereco,
  dsNumero: dados.dsNumero,
  dsComplemento: dados.dsComplemento,
  cidade: {idCidade: dados.cidade?.idCidade},
  nrAnoInscricaoEnem: null,
  flTransferenciaPlus: 0,
  dsBairro: dados.dsBairro,
  cdCupom: dados.cdCupom ?? null,
  dtProva: null,
  hrProva: null,
  dtEntrega: null,
  hrEntrega: null,
  cdHabilitacaoPrimeiraGraduacao: dados.cdHabilitacaoPrimeiraGraduacao,
  cursoPrimeiraHabilitacao: null,
  flPossuiGraduacao: dados.flPossuiGraduacao,
  dtColacaoGraduacao: dados.dtColacaoGraduacao,
  dhAceiteTipoCertificado: dados.dhAceiteTipoCertificado,
});
