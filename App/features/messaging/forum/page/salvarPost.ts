import type {NovaRespostaTopico} from '../../../../api/main/forumTypes';
import {MainApi} from '../../../../api/main/MainApi';
import {envioUnico} from '../../../../core/http/envioUnico';
import type {ApiResponse} from '../../../../core/http/types';
import {operations} from '../../../../core/hooks/operations';
import {nestaSessao} from '../../../../core/session/nestaSessao';
import {session} from '../../../../core/session/session';
import {comPost, lerPost, type Post} from '../posts/listasDePosts';
import {isEditavel} from '../posts/regrasDoPost';
import {lerParticipacoes} from './lerParticipacoes';
import type {TopicoAberto} from './TopicoAberto';

const NAO_SALVOU = 'Não foi possível inserir a resposta';

export interface TextoDoPost {
  /** Of the post that is changed; none for a new one. */
  id?: number;
  dsTexto: string;
  /** The reply that a comment belongs to. */
  idRespostaPai?: number;
}

/** The words of new posts of which nobody knows whether the server has them, by what they answer. */
const incertos = new Map<string, string[]>();
session.onRaise(() => incertos.clear());

/** On its own: a post that the server is silent about holds up no other one. */
async function gravar({id, ...resposta}: NovaRespostaTopico & {id?: number}): Promise<ApiResponse<Post>> {
  const api = MainApi.create();
  const answer = await nestaSessao(
    id ? api.saveForumRespostaUpdate({id, ...resposta}) : api.saveForumResposta(resposta),
  );
  return answer.ok ? {...answer, data: answer.data && lerPost(answer.data)} : answer;
}

type Salvo = {post?: Post} | 'incerto' | undefined;

/** Saves what the student wrote. Without a result the server hasn't accepted it, and he has read why. */
export function criarSalvar({topico, estado, falhou}: TopicoAberto) {
  const chaveDe = ({idRespostaPai}: TextoDoPost) => `post ${topico.id} ${idRespostaPai ?? ''}`;

  /** The student can see that this post has arrived. */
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
    const desfecho = await envioUnico<Post, Post>({
      chave,
      enviar() {
        incertos.set(chave, [...tentados, dsTexto]);
        return gravar({idTopico: topico.id, ...texto});
      },
      async procurar() {
        const posts = (await lerParticipacoes(topico))?.filter(proprios);
        return posts && [dsTexto, ...tentados].flatMap(um => posts.filter(post => post.dsTexto === um));
      },
      codigo: ({id}) => id,
      // Where they didn't load: nobody gives the same answer twice.
      antes: temParticipacoes ? participacoes.filter(proprios) : [],
    });
    if (desfecho.fim === 'incerto') return 'incerto';
    if (desfecho.fim === 'falhou') return undefined;
    incertos.delete(chave);
    const {answer, registro} = desfecho;
    if (!registro) return {post: answer?.ok ? answer.data : undefined};
    if (registro.dsTexto === dsTexto) return {post: registro};
    if (isVisto(registro) || !isEditavel(registro)) return publicar(texto);
    // The text was changed after a receipt got lost: it takes the place of what had arrived.
    const mudado = await mudar({...texto, id: registro.id});
    if (!mudado) estado.change(antes => ({participacoes: comPost(antes.participacoes, registro)}));
    return mudado;
  }

  /** One after the other: the next one may have other words. */
  const publicarNaVez = (texto: TextoDoPost): Promise<Salvo> =>
    operations.inTurn(`publicar ${chaveDe(texto)}`, () => publicar(texto));

  return async (texto: TextoDoPost, dsFalha = NAO_SALVOU): Promise<{post?: Post} | undefined> => {
    const salvo = await (texto.id ? mudar(texto) : publicarNaVez(texto));
    if (salvo === undefined) falhou(dsFalha);
    return salvo === 'incerto' ? undefined : salvo;
  };
}
