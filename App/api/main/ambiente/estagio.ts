import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {
  EstagioAluno,
  EstagioQuestAvaliacao,
  EstagioQuestAvaliacaoResposta,
  EvidenciaEstagio,
} from './estagioTypes';

const ambiente = raw(ApiPrefixes.ambienteBaseApi);

/** Internships with their evidence and evaluations. */
export const estagioEndpoints = (api: ApiClient) => ({
  getListaEstagio: () => api.get<EstagioAluno[]>(path`${ambiente}/estagio-lista-aluno/estagios`),
  getEvidencias: (nrContrato: Codigo) =>
    api.get<EvidenciaEstagio[]>(path`${ambiente}/estagio-documentos-evidencia/contrato/${nrContrato}`),
  postEvidencia: (evidencia: EvidenciaEstagio) =>
    api.post(path`${ambiente}/estagio-documentos-evidencia`, evidencia),
  getListaQuestionariosAvaliativos: () =>
    api.get<EstagioQuestAvaliacao[]>(path`${ambiente}/estagio-quest-avaliacao`),
  getQuestionarioAvaliativo: (nrContrato: Codigo, idEstagioQuestAvaliacao: Codigo) =>
    api.get<EstagioQuestAvaliacaoResposta[]>(
      path`${ambiente}/estagio-quest-avaliacao-resposta/contrato/${nrContrato}/avaliacao/${idEstagioQuestAvaliacao}`,
    ),
});
