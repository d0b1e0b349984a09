import {asList} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {
  EstagioAluno,
  EstagioQuestAvaliacao,
  EstagioQuestAvaliacaoResposta,
  EvidenciaEstagio,
} from './estagioTypes';

const ambiente = raw(ApiPrefixes.ambienteBaseApi);

export const estagioEndpoints = (api: ApiClient) => ({
  getListaEstagio: () => api.get(path`${ambiente}/estagio-lista-aluno/estagios`).then(asList<EstagioAluno>),
  getEvidencias: (nrContrato: Codigo) =>
    api
      .get(path`${ambiente}/estagio-documentos-evidencia/contrato/${nrContrato}`)
      .then(asList<EvidenciaEstagio>),
  postEvidencia: (evidencia: EvidenciaEstagio) =>
    api.post(path`${ambiente}/estagio-documentos-evidencia`, evidencia),
  getListaQuestionariosAvaliativos: () =>
    api.get(path`${ambiente}/estagio-quest-avaliacao`).then(asList<EstagioQuestAvaliacao>),
  getQuestionarioAvaliativo: (nrContrato: Codigo, idEstagioQuestAvaliacao: Codigo) =>
    api
      .get(
        path`${ambiente}/estagio-quest-avaliacao-resposta/contrato/${nrContrato}/avaliacao/${idEstagioQuestAvaliacao}`,
      )
      .then(asList<EstagioQuestAvaliacaoResposta>),
});
