import type {NovaRespostaTopico} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import {withinSession} from '@/core/session/withinSession';
import {lerPost, type Post} from '../posts/listasDePosts';
import {lerParticipacoes} from './lerParticipacoes';
import type {TopicoAberto} from './TopicoAberto';

const NAO_SALVOU = 'Não foi possível inserir a resposta';

export interface TextoDoPost {
  /** Of the post that is being edited. Undefined for a new one. */
  id?: number;
  dsTexto: string;
  /** The reply that a comment belongs to. */
  idRespostaPai?: number;
}

async function gravar({id, ...resposta}: NovaRespostaTopico & {id?: number}): Promise<ApiResponse<Post>> {
  const api = mainApi();
  const answer = await (id
    ? api.saveForumRespostaUpdate({id, ...resposta})
    : api.saveForumResposta(resposta));
  return answer.ok ? {...answer, data: answer.data && lerPost(answer.data)} : answer;
}

/** The returned function gives undefined unless the text was accepted, and tells the student of a failure. */
export function criarSalvar({topico, estado, rascunhoDoPost, falhou}: TopicoAberto) {
  function publicar(texto: TextoDoPost) {
    const {id, dsTexto, idRespostaPai} = texto;
    const iguais = (posts: readonly Post[]) =>
      posts.filter(
        post =>
          post.dsTexto === dsTexto &&
          (post.idRespostaPai ?? undefined) === idRespostaPai &&
          (!id || post.id === id),
      );
    return sendOnce<Post, Post>({
      key: `post ${topico.id} ${idRespostaPai ?? ''} ${id ?? ''} ${dsTexto}`,
      send: () => gravar({idTopico: topico.id, ...texto}),
      async findRecords() {
        const posts = await lerParticipacoes(topico);
        return posts && iguais(posts);
      },
      idOf: post => post.id,
      // An older post that isn't loaded yet would count as this one, but hardly anybody writes the same text twice.
      recordsBefore: iguais(estado.get().participacoes),
    });
  }

  return async (texto: TextoDoPost, failureText = NAO_SALVOU): Promise<{post?: Post} | undefined> => {
    const desfecho = await withinSession(publicar(texto));
    if (desfecho.end === 'falhou') falhou(failureText);
    if (desfecho.end !== 'enviado') return undefined;
    if (!texto.id) rascunhoDoPost(texto.idRespostaPai).forget();
    const {record, answer} = desfecho;
    return {post: record ?? (answer?.ok ? answer.data : undefined)};
  };
}
