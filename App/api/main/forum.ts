/*
 * Builds the HTTP calls for a subject's forums: paged reads of forums, topics and replies, then
 * writes for replies, their files, likes and pins. Data flows downwards: a forum's `topicoList`
 * gives the topic id that the reply calls need, and a reply's id is what files and marks refer to.
 * The factory keeps no state besides the `api` it is given, and nothing is sent until a method is
 * called.
 */
import {asList, asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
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

/**
 * Typing is structural, so a whole reply or file also fits here, and the delete methods take just
 * its `id`.
 */
interface Chave {
  id: number;
}

export const forumEndpoints = (api: ApiClient) => ({
  // The argument's `offSet` becomes `offset` in the query: page 2 with `offSet` 10 and "FORUM"
  // ends in `?page=2&offset=10&categorias=FORUM`.
  getForumList: ({cdShortname, legenda, page, offSet, categorias}: ConsultaForum) =>
    api
      .get(
        path`${forum}/aluno/forum/disciplina/${cdShortname}/${legenda}?page=${page}&offset=${offSet}&categorias=${categorias}`,
      )
      .then(asRecord<PaginaForum<Forum>>),
  // Page, offset and category are fixed, so a caller can't page further through the notices with
  // this method.
  getMuralAvisosBannerPaginaDisciplina: (cdShortname: string) =>
    api
      .get(path`${forum}/aluno/topico/disciplina/${cdShortname}?page=1&offset=5&categorias=MURAL_AVISO`)
      .then(asRecord<PaginaForum<Topico>>),

  getForumDiscussoes: ({idTopico, cdShortname, page, offSet}: ConsultaTopico & {cdShortname: string}) =>
    api
      .get(
        path`${forum}/aluno/resposta/topico/${idTopico}/shortname/${cdShortname}?page=${page}&offset=${offSet}`,
      )
      .then(asRecord<PaginaForum<RespostaTopico>>),
  getForumDiscussoesMarcadas: ({idTopico, page, offSet}: ConsultaTopico) =>
    api
      .get(path`${forum}/aluno/resposta/topico/${idTopico}/marcada?page=${page}&offset=${offSet}`)
      .then(asRecord<PaginaForum<RespostaTopico>>),
  // Takes no page and gives a plain list, unlike the two methods above, whose rows are in
  // `listData`.
  getForumMinhasParticipacoes: ({idTopico}: Pick<ConsultaTopico, 'idTopico'>) =>
    api.get(path`${forum}/aluno/resposta/topico/${idTopico}/participacao`).then(asList<RespostaTopico>),

  saveForumResposta: (resposta: NovaRespostaTopico) =>
    api.post(path`${forum}/aluno/resposta`, resposta).then(asRecord<RespostaTopico>),
  // The id goes out twice, in the path and within the body, because the whole `resposta` is sent.
  saveForumRespostaUpdate: (resposta: NovaRespostaTopico & Chave) =>
    api.put(path`${forum}/aluno/resposta/${resposta.id}`, resposta).then(asRecord<RespostaTopico>),
  deleteForumResposta: ({id}: Chave) => api.delete(path`${forum}/aluno/resposta/${id}`),
  // Needs ids from both sides, the saved reply and the stored file, so a new reply has to be saved
  // first.
  vincularAnexo: (vinculo: VinculoAnexo) =>
    api.post(path`${forum}/resposta-anexo`, vinculo).then(asRecord<AnexoForum>),
  deleteAnexoResposta: ({id}: Chave) => api.delete(path`${forum}/resposta-anexo/${id}`),

  saveRespostaCurtida: (curtida: MarcaResposta) =>
    api.post(path`${forum}/resposta-curtida/`, curtida).then(asRecord<Chave>),
  // Expects the id of the like, not of the post: pass `idRespostaCurtida` of the reply. Passing
  // the reply itself would compile too, but send the wrong id. The same goes for
  // `deleteRespostaMarcado` and `idRespostaMarcado`.
  deleteRespostaCurtida: ({id}: Chave) => api.delete(path`${forum}/resposta-curtida/${id}`),
  saveRespostaMarcado: (marcado: MarcaResposta) =>
    api.post(path`${forum}/resposta-marcado/`, marcado).then(asRecord<Chave>),
  deleteRespostaMarcado: ({id}: Chave) => api.delete(path`${forum}/resposta-marcado/${id}`),
});
