import {path, raw} from '../../core/http/path';
import type {ApiClient} from '../../core/http/types';
import {ApiPrefixes} from '../../core/settings/ApiPrefixes';
import type {
  AnexoForum,
  ConsultaForum,
  ConsultaTopico,
  Forum,
  MarcaResposta,
  NovaRespostaTopico,
  PaginaForum,
  RespostaTopico,
  Topico,
  VinculoAnexo,
} from './forumTypes';

const forum = raw(ApiPrefixes.forumBaseApi);

interface Chave {
  id: number;
}

/** Forums of a subject: topics, posts, likes and pins. */
export const forumEndpoints = (api: ApiClient) => ({
  getForumList: ({cdShortname, legenda, page, offSet, categorias}: ConsultaForum) =>
    api.get<PaginaForum<Forum>>(
      path`${forum}/aluno/forum/disciplina/${cdShortname}/${legenda}?page=${page}&offset=${offSet}&categorias=${categorias}`,
    ),
  /** The subject's latest notices. */
  getMuralAvisosBannerPaginaDisciplina: (cdShortname: string) =>
    api.get<PaginaForum<Topico>>(
      path`${forum}/aluno/topico/disciplina/${cdShortname}?page=1&offset=5&categorias=MURAL_AVISO`,
    ),

  getForumDiscussoes: ({idTopico, cdShortname, page, offSet}: ConsultaTopico & {cdShortname: string}) =>
    api.get<PaginaForum<RespostaTopico>>(
      path`${forum}/aluno/resposta/topico/${idTopico}/shortname/${cdShortname}?page=${page}&offset=${offSet}`,
    ),
  getForumDiscussoesMarcadas: ({idTopico, page, offSet}: ConsultaTopico) =>
    api.get<PaginaForum<RespostaTopico>>(
      path`${forum}/aluno/resposta/topico/${idTopico}/marcada?page=${page}&offset=${offSet}`,
    ),
  getForumMinhasParticipacoes: ({idTopico}: Pick<ConsultaTopico, 'idTopico'>) =>
    api.get<RespostaTopico[]>(path`${forum}/aluno/resposta/topico/${idTopico}/participacao`),

  saveForumResposta: (resposta: NovaRespostaTopico) =>
    api.post<RespostaTopico>(path`${forum}/aluno/resposta`, resposta),
  saveForumRespostaUpdate: (resposta: NovaRespostaTopico & Chave) =>
    api.put<RespostaTopico>(path`${forum}/aluno/resposta/${resposta.id}`, resposta),
  deleteForumResposta: ({id}: Chave) => api.delete(path`${forum}/aluno/resposta/${id}`),
  /** Links an uploaded file to a post. */
  vincularAnexo: (vinculo: VinculoAnexo) => api.post<AnexoForum>(path`${forum}/resposta-anexo`, vinculo),
  deleteAnexoResposta: ({id}: Chave) => api.delete(path`${forum}/resposta-anexo/${id}`),

  saveRespostaCurtida: (curtida: MarcaResposta) => api.post<Chave>(path`${forum}/resposta-curtida/`, curtida),
  deleteRespostaCurtida: ({id}: Chave) => api.delete(path`${forum}/resposta-curtida/${id}`),
  saveRespostaMarcado: (marcado: MarcaResposta) => api.post<Chave>(path`${forum}/resposta-marcado/`, marcado),
  deleteRespostaMarcado: ({id}: Chave) => api.delete(path`${forum}/resposta-marcado/${id}`),
});
