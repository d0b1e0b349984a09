import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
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

/** Documents to deliver and to sign, with their guardian and joint debtors. */
export const documentosEndpoints = (api: ApiClient) => ({
  getDocumentacaoAcademica: () => api.get<DocumentoAcademico[]>(path`${lyceum}/aluno-documento/pendente`),
  getStatusDocumentacaoAssinatura: () =>
    api.get<{status?: string}>(path`${lyceum}/aluno-documento/status-documentacao`),
  /** Until when a contract waits for the guardian's signature. */
  getDataExpiracaoAssinaturaContrato: () =>
    api.get<{dtExpiracao?: string | null}>(path`${lyceum}/aluno-documento/data-expiracao`),
  getDocumentosAssinatura: (page: number, offset: number) =>
    api.get<PaginaDocumentos<DocumentoAssinatura>>(
      path`${lyceum}/aluno-documento/paginado?offset=${offset}&page=${page}`,
    ),
  getHistoricoDocumentosAssinatura: (page: number, offset: number, documento: string) =>
    api.get<PaginaDocumentos<HistoricoDocumentoAssinatura>>(
      path`${lyceum}/aluno-documento/historico/paginado?offset=${offset}&page=${page}&documento=${raw(encodeURIComponent(documento))}`,
    ),

  getDadosResponsavelAssinatura: () =>
    api.get<DadosResponsavel | null>(path`${lyceum}/aluno-documento/dados-responsavel`),
  postDadosResponsavelAssinatura: (responsavel: DadosResponsavel) =>
    api.post(path`${lyceum}/aluno-documento/dados-responsavel`, responsavel),

  getDevedoresSolidarios: () =>
    api.get<DevedorSolidario[]>(path`${lyceum}/aluno-documento/dados-devedor-solidario`),
  getDevedorSolidario: (idAlunoDevSolidario: Codigo) =>
    api.get<DevedorSolidario>(path`${lyceum}/aluno-documento/dados-devedor-solidario/${idAlunoDevSolidario}`),
  postDevedorSolidario: (devedor: DevedorSolidario) =>
    api.post<ErrosGravacao>(path`${lyceum}/aluno-documento/dados-devedor-solidario`, devedor),
  putDevedorSolidario: (devedor: DevedorSolidario) =>
    api.put<ErrosGravacao>(path`${lyceum}/aluno-documento/dados-devedor-solidario`, devedor),
  deleteDevedorSolidario: (idAlunoDevSolidario: Codigo) =>
    api.delete(path`${lyceum}/aluno-documento/dados-devedor-solidario/${idAlunoDevSolidario}`),

  /** Whether a ticket for the digital diploma exists. */
  existeSeedDiploma: () => api.get<boolean>(path`${lyceum}/portal-seed-servico/existe-seed-diploma`),
  /** Records that ticket. */
  atualizaPortalEAD: (body: {ticket: Codigo}) => api.post(path`${lyceum}/portal-seed-servico/ticket`, body),
  getSae: (idSolicitacao: Codigo) =>
    api.get<DetalheSolicitacaoSae>(path`${lyceum}/sae/detalhes-solicitacao/${idSolicitacao}`),
});
