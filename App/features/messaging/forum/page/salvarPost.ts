import type {NovaRespostaTopico} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {operations} from '@/core/hooks/operations';
import {sendOnce} from '@/core/http/sendOnce';
import type {ApiResponse} from '@/core/http/types';
import {session} from '@/core/session/session';
import {withinSession} from '@/core/session/withinSession';
import {comPost, lerPost, type Post} from '../posts/listasDePosts';
import {isEditavel} from '../posts/regrasDoPost';
import {lerParticipacoes} from './lerParticipacoes';
import type {TopicoAberto} from './TopicoAberto';

const NAO_SALVOU = 'Não foi possível inserir a resposta';

export interface TextoDoPost {
  /** The id of the post that the student is editing. Undefined for a new post. */
  id?: number;
  dsTexto: string;
  /** The id of the reply that this comment belongs to. Undefined if the post isn't a comment. */
  idRespostaPai?: number;
}

/**
 * The texts of new posts of which the app doesn't know whether they have reached the server. The key tells which
 * topic or reply these posts answer.
 */
const incertos = new Map<string, string[]>();
session.onRaise(() => incertos.clear());

/** Saves a post: a new one, or with `id` the changed text of an existing one. */
async function gravar({id, ...resposta}: NovaRespostaTopico & {id?: number}): Promise<ApiResponse<Post>> {
  const api = mainApi();
  const answer = await withinSession(
    id ? api.saveForumRespostaUpdate({id, ...resposta}) : api.saveForumResposta(resposta),
  );
  return answer.ok ? {...answer, data: answer.data && lerPost(answer.data)} : answer;
}

type Salvo = {post?: Post} | 'incerto' | undefined;

/**
 * Creates the function that saves what the student has written. This function resolves with undefined if the server
 * hasn't accepted the text. The student has then already seen a message about it.
 */
export function criarSalvar({topico, estado, rascunhoDoPost, falhou}: TopicoAberto) {
  const chaveDe = ({idRespostaPai}: TextoDoPost) => `post ${topico.id} ${idRespostaPai ?? ''}`;

  /** Tells whether this post is already shown on the screen. */
  const isVisto = ({id}: Post): boolean => {
    const {respostas, participacoes} = estado.get();
    return [...respostas, ...respostas.flatMap(um => um.respostaList), ...participacoes].some(
      um => um.id === id,
    );
  };

  async function mudar(texto: TextoDoPost): Promise<Salvo> {
    const answer = await gravar({idTopico: topico.id, ...texto});
    return answer.ok ? {post: answer.data} : undefined;
  }

  async function publicar(texto: TextoDoPost): Promise<Salvo> {
    const {dsTexto, idRespostaPai} = texto;
    const chave = chaveDe(texto);
    const tentados = incertos.get(chave) ?? [];
    const proprios = ({idRespostaPai: pai}: Post) => (pai ?? undefined) === idRespostaPai;
    const {participacoes, temParticipacoes} = estado.get();
    const rascunho = rascunhoDoPost(idRespostaPai);
    rascunho.save({dsTexto, flEnviado: true});
    const desfecho = await sendOnce<Post, Post>({
      key: chave,
      send() {
        incertos.set(chave, [...tentados, dsTexto]);
        return gravar({idTopico: topico.id, ...texto});
      },
      async findRecords() {
        const posts = (await lerParticipacoes(topico))?.filter(proprios);
        return posts && [dsTexto, ...tentados].flatMap(um => posts.filter(post => post.dsTexto === um));
      },
      idOf: ({id}) => id,
      // If the server's answer gets lost, `sendOnce` looks for the new post among the student's posts on the server.
      // These are the posts from before, which it must not take for the new one. If they couldn't be loaded, the list
      // is empty, and any post with the same text counts as the new one. Hardly anybody gives the same answer twice.
      recordsBefore: temParticipacoes ? participacoes.filter(proprios) : [],
    });
    if (desfecho.end === 'incerto') return 'incerto';
    if (desfecho.end === 'falhou') {
      rascunho.save({dsTexto});
      return undefined;
    }
    incertos.delete(chave);
    const {answer, record} = desfecho;
    if (!record) return {post: answer?.ok ? answer.data : undefined};
    if (record.dsTexto === dsTexto) return {post: record};
    if (isVisto(record) || !isEditavel(record)) return publicar(texto);
    // An earlier version of the text had arrived, although its confirmation got lost, and the student has changed the
    // text since. So the new text replaces that post instead of becoming a second one.
    const mudado = await mudar({...texto, id: record.id});
    if (!mudado) estado.change(antes => ({participacoes: comPost(antes.participacoes, record)}));
    return mudado;
  }

  /**
   * Publishes the texts for the same topic or reply one after the other. They all have the same `key`. If two of them
   * were sent at the same time, `sendOnce` would treat them as one text and send only the first.
   */
  const publicarNaVez = (texto: TextoDoPost): Promise<Salvo> =>
    operations.inTurn(`publicar ${chaveDe(texto)}`, () => publicar(texto));

  return async (texto: TextoDoPost, failureText = NAO_SALVOU): Promise<{post?: Post} | undefined> => {
    const salvo = await (texto.id ? mudar(texto) : publicarNaVez(texto));
    if (salvo === undefined) falhou(failureText);
    return salvo === 'incerto' ? undefined : salvo;
  };
}
