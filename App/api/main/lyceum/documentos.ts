/*
 * Covers the student's documents and the people who answer for the contract: pending papers,
 * documents to sign with their history, the responsible person, joint debtors and support
 * requests. For the people, the caller reads a record, changes it and sends the whole object back,
 * including fields the types don't name. Lists of documents to sign come in pages, the others at
 * once.
 */
import {asList, asRecord, asReply} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {
  DadosResponsavel,
  DetalheSolicitacaoSae,
  DevedorSolidario,
  DocumentoAcademico,
  DocumentoAssinatura,
  ErrosGravacao,
  HistoricoDocumentoAssinatura,
  PaginaDocumentos,
} from './documentosTypes';

const lyceum = raw(ApiPrefixes.lyceumBaseApi);

export const documentosEndpoints = (api: ApiClient) => ({
  getDocumentacaoAcademica: () =>
    api.get(path`${lyceum}/aluno-documento/pendente`).then(asList<DocumentoAcademico>),
  getStatusDocumentacaoAssinatura: () =>
    api.get(path`${lyceum}/aluno-documento/status-documentacao`).then(asRecord<{status?: string}>),
  getDataExpiracaoAssinaturaContrato: () =>
    api.get(path`${lyceum}/aluno-documento/data-expiracao`).then(asRecord<{dtExpiracao?: string | null}>),
  // Both arguments are numbers, so the compiler won't notice a swap: the page comes first here,
  // although the query puts `offset` first.
  getDocumentosAssinatura: (page: number, offset: number) =>
    api
      .get(path`${lyceum}/aluno-documento/paginado?offset=${offset}&page=${page}`)
      .then(asRecord<PaginaDocumentos<DocumentoAssinatura>>),
  // The document's name is free text inside a query, so it is encoded first and then passed as
  // `raw`: "RG & CPF" becomes "RG%20%26%20CPF". Unencoded, the "&" would end the parameter early.
  getHistoricoDocumentosAssinatura: (page: number, offset: number, documento: string) =>
    api
      .get(
        path`${lyceum}/aluno-documento/historico/paginado?offset=${offset}&page=${page}&documento=${raw(encodeURIComponent(documento))}`,
      )
      .then(asRecord<PaginaDocumentos<HistoricoDocumentoAssinatura>>),

  getDadosResponsavelAssinatura: () =>
    api.get(path`${lyceum}/aluno-documento/dados-responsavel`).then(asRecord<DadosResponsavel>),
  // Same path as the read above. Send the object that was read, with the changes made in it, or
  // the fields unknown to the type are lost from the request.
  postDadosResponsavelAssinatura: (responsavel: DadosResponsavel) =>
    api.post(path`${lyceum}/aluno-documento/dados-responsavel`, responsavel),

  getDevedoresSolidarios: () =>
    api.get(path`${lyceum}/aluno-documento/dados-devedor-solidario`).then(asList<DevedorSolidario>),
  getDevedorSolidario: (idAlunoDevSolidario: Codigo) =>
    api
      .get(path`${lyceum}/aluno-documento/dados-devedor-solidario/${idAlunoDevSolidario}`)
      .then(asRecord<DevedorSolidario>),
  // The promise can resolve with `errors` in the answer, so look there before treating the person
  // as saved.
  postDevedorSolidario: (devedor: DevedorSolidario) =>
    api.post(path`${lyceum}/aluno-documento/dados-devedor-solidario`, devedor).then(asReply<ErrosGravacao>),
  // The path has no id, so `idAlunoDevSolidario` in the body is what tells which person is meant.
  // A person without it belongs in `postDevedorSolidario`.
  putDevedorSolidario: (devedor: DevedorSolidario) =>
    api.put(path`${lyceum}/aluno-documento/dados-devedor-solidario`, devedor).then(asReply<ErrosGravacao>),
  deleteDevedorSolidario: (idAlunoDevSolidario: Codigo) =>
    api.delete(path`${lyceum}/aluno-documento/dados-devedor-solidario/${idAlunoDevSolidario}`),

  /** Whether the student has a support ticket for the digital diploma. */
  existeSeedDiploma: () => api.get(path`${lyceum}/portal-seed-servico/existe-seed-diploma`),
  /** Saves the number of the support ticket for the digital diploma. */
  atualizaPortalEAD: (body: {ticket: Codigo}) => api.post(path`${lyceum}/portal-seed-servico/ticket`, body),
  getSae: (idSolicitacao: Codigo) =>
    api.get(path`${lyceum}/sae/detalhes-solicitacao/${idSolicitacao}`).then(asRecord<DetalheSolicitacaoSae>),
});
