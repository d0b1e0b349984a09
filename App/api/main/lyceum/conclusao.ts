/*
 * Reads how far the student has come in the course and what follows from it: graduation, the Enade
 * exam, the digital diploma, partial certificates and the student card. All calls are GET
 * requests, and those about one course take its code from the caller. Some certificate calls also
 * hand `WAITED_FOR` to the client.
 */
import {asList, asRecord} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {
  AndamentoCurso,
  CertificadoParcial,
  CertificadoParcialAnterior,
  DadosCarteirinha,
  DadosConclusao,
  InfoConclusao,
  StatusDiplomaDigital,
  StatusProvaEnade,
} from './conclusaoTypes';

const lyceum = raw(ApiPrefixes.lyceumBaseApi);

export const conclusaoEndpoints = (api: ApiClient) => ({
  getAndamentoDoCurso: () =>
    api.get(path`${lyceum}/disciplina/andamento-do-curso`).then(asRecord<AndamentoCurso>),
  getDadosConclusao: () => api.get(path`${lyceum}/aluno/dados-conclusao`).then(asRecord<DadosConclusao>),
  getStatusConclusao: () => api.get(path`${lyceum}/info-conclusao/status/`).then(asList<InfoConclusao>),
  getStatusProvaEnade: () => api.get(path`${lyceum}/provao-enade/status`).then(asList<StatusProvaEnade>),
  // Takes the course code as a plain string, while the certificate methods below take it inside an
  // object.
  findByAlunoAndCdCurso: (cdCurso: string) =>
    api.get(path`${lyceum}/diploma-digital/status/${cdCurso}`).then(asList<StatusDiplomaDigital>),

  getCertificadosParciais: () =>
    api.get(path`${lyceum}/certificado-parcial/certificado`).then(asList<CertificadoParcial>),
  // The `undefined` only fills the second parameter, so that `WAITED_FOR` lands in the third.
  // Without it the setting would be taken for something else.
  getDadosCertificadoParcial: () =>
    api
      .get(path`${lyceum}/certificado-parcial/existe`, undefined, WAITED_FOR)
      .then(asList<Pick<CertificadoParcialAnterior, 'SERIE'>>),
  getDadosCertificadoParcialAnterior: ({cdCurso}: {cdCurso: string}) =>
    api
      .get(path`${lyceum}/certificado-parcial/certificado/anterior/${cdCurso}`, undefined, WAITED_FOR)
      .then(asList<CertificadoParcialAnterior>),
  // Gives a single record with `CURRICULUM`, not a list as the two methods before it do.
  buscaCurriculoCurso: ({cdCurso}: {cdCurso: string}) =>
    api
      .get(path`${lyceum}/certificado-parcial/busca-curriculum/${cdCurso}`, undefined, WAITED_FOR)
      .then(asRecord<Pick<CertificadoParcialAnterior, 'CURRICULUM'>>),

  // Both sides of the card come in one answer. The query is fixed, so the caller has no say in the
  // rotation.
  getCarteirinha: () =>
    api.get(path`${lyceum}/aluno/carteirinha?mobile=true&rotate=270`).then(asRecord<DadosCarteirinha>),
  getBolsaFies: () => api.get(path`${lyceum}/aluno/bolsa-fies`),
});
