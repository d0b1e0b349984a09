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
  /** Of the post that is being edited. Undefined for a new one. */
  id?: number;
  dsTexto: string;
  /** The reply that a comment belongs to. */
  idRespostaPai?: number;
}

/** Texts that were sent but not confirmed, by the topic or reply that they answer. */
const incertos = new Map<string, string[]>();
session.onRaise(() => incertos.clear());

async function gravar({id, ...resposta}: NovaRespostaTopico & {id?: number}): Promise<ApiResponse<Post>> {
  const api = mainApi();
  const answer = await withinSession(
    id ? api.saveForumRespostaUpdate({id, ...resposta}) : api.saveForumResposta(resposta),
  );
  return answer.ok ? {...answer, data: answer.data && lerPost(answer.data)} : answer;
}

type Salvo = {post?: Post} | 'incerto' | undefined;

/** The returned function gives undefined unless the text was accepted, and tells the student of a failure. */
export function criarSalvar({topico, estado, rascunhoDoPost, falhou}: TopicoAberto) {
  const chaveDe = ({idRespostaPai}: TextoDoPost) => `post ${topico.id} ${idRespostaPai ?? ''}`;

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
      // Posts that aren't loaded count as none: hardly anybody gives the same answer twice.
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
    // An earlier version had arrived, although its confirmation got lost. The new text replaces it.
    const mudado = await mudar({...texto, id: record.id});
    if (!mudado) estado.change(antes => ({participacoes: comPost(antes.participacoes, record)}));
    return mudado;
  }

  /** In turn, because `sendOnce` would treat two texts with the same `key` as one and send only the first. */
  const publicarNaVez = (texto: TextoDoPost): Promise<Salvo> =>
    operations.inTurn(`publicar ${chaveDe(texto)}`, () => publicar(texto));

  return async (texto: TextoDoPost, failureText = NAO_SALVOU): Promise<{post?: Post} | undefined> => {
    const salvo = await (texto.id ? mudar(texto) : publicarNaVez(texto));
    if (salvo === undefined) falhou(failureText);
    return salvo === 'incerto' ? undefined : salvo;
  };
}
