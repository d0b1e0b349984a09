import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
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

/** The way to graduation: progress, certificates, diploma, and the student card. */
export const conclusaoEndpoints = (api: ApiClient) => ({
  getAndamentoDoCurso: () => api.get<AndamentoCurso>(path`${lyceum}/disciplina/andamento-do-curso`),
  getDadosConclusao: () => api.get<DadosConclusao>(path`${lyceum}/aluno/dados-conclusao`),
  getStatusConclusao: () => api.get<InfoConclusao[]>(path`${lyceum}/info-conclusao/status/`),
  getStatusProvaEnade: () => api.get<StatusProvaEnade[]>(path`${lyceum}/provao-enade/status`),
  /** The digital diploma of a course. */
  findByAlunoAndCdCurso: (cdCurso: string) =>
    api.get<StatusDiplomaDigital[]>(path`${lyceum}/diploma-digital/status/${cdCurso}`),

  getCertificadosParciais: () =>
    api.get<CertificadoParcial[]>(path`${lyceum}/certificado-parcial/certificado`),
  /** Empty without a partial certificate, like the next one. */
  getDadosCertificadoParcial: () =>
    api.get<Pick<CertificadoParcialAnterior, 'SERIE'>[]>(path`${lyceum}/certificado-parcial/existe`),
  getDadosCertificadoParcialAnterior: ({cdCurso}: {cdCurso: string}) =>
    api.get<CertificadoParcialAnterior[]>(
      path`${lyceum}/certificado-parcial/certificado/anterior/${cdCurso}`,
    ),
  buscaCurriculoCurso: ({cdCurso}: {cdCurso: string}) =>
    api.get<Pick<CertificadoParcialAnterior, 'CURRICULUM'>>(
      path`${lyceum}/certificado-parcial/busca-curriculum/${cdCurso}`,
    ),

  getCarteirinha: () => api.get<DadosCarteirinha>(path`${lyceum}/aluno/carteirinha?mobile=true&rotate=270`),
  getBolsaFies: () => api.get(path`${lyceum}/aluno/bolsa-fies`),
});
