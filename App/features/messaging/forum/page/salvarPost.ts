import {session} from '../../../../core/session/session';
import {requestForumMinhasParticipacoes, requestForumResposta} from '../../../../store/requests';
import {lerPost, lerPosts, type Post} from '../posts/listasDePosts';
import {isEditavel} from '../posts/regrasDoPost';
import type {TopicoAberto} from './TopicoAberto';

const NAO_SALVOU = 'Não foi possível inserir a resposta';

export interface TextoDoPost {
  /** Of the post that is changed; none for a new one. */
  id?: number;
  dsTexto: string;
  /** The reply that a comment belongs to. */
  idRespostaPai?: number;
}

/** New posts of one kind, of which nobody knows whether the server has them. */
interface Incertos {
  textos: string[];
  /** The student's posts that were known before. */
  conhecidos: Set<number>;
}

/** By what they answer: the topic, or a reply to it. */
const incertos = new Map<string, Incertos>();
session.onRaise(() => incertos.clear());

/** Saves what the student wrote. Without a result the server hasn't accepted it, and he has read why. */
export function criarSalvar({topico, estado, alertar}: TopicoAberto) {
  const chaveDe = ({idRespostaPai}: TextoDoPost) => JSON.stringify([topico.id, idRespostaPai]);

  /** The answer to an earlier try may have been lost on its way: then the student's own posts have one more. */
  async function procurar({dsTexto, idRespostaPai}: TextoDoPost, {textos, conhecidos}: Incertos) {
    const resultado = await requestForumMinhasParticipacoes({idTopico: topico.id});
    if (resultado.outcome !== 'ok') return {ok: false};
    const chegados = lerPosts(resultado.state.data).filter(
      um =>
        textos.includes(um.dsTexto ?? '') &&
        (um.idRespostaPai ?? undefined) === idRespostaPai &&
        !conhecidos.has(um.id),
    );
    return {ok: true, post: chegados.find(um => um.dsTexto === dsTexto) ?? chegados[0]};
  }

  /** The student can see that this post has arrived. */
  const isVisto = ({id}: Post): boolean => {
    const {respostas, participacoes} = estado.get();
    return [...respostas, ...respostas.flatMap(um => um.respostaList), ...participacoes].some(
      um => um.id === id,
    );
  };

  /** Posts or changes; a new post that fails may have arrived all the same. */
  async function enviar(texto: TextoDoPost, id = texto.id) {
    const proprios = new Set(estado.get().participacoes.map(um => um.id));
    const resultado = await requestForumResposta({idTopico: topico.id, ...texto, id});
    if (texto.id) return resultado;
    const chave = chaveDe(texto);
    if (resultado.outcome === 'ok') incertos.delete(chave);
    if (resultado.outcome === 'failed') {
      const {textos, conhecidos} = incertos.get(chave) ?? {textos: [], conhecidos: proprios};
      incertos.set(chave, {textos: [...textos, texto.dsTexto], conhecidos});
    }
    return resultado;
  }

  return async (texto: TextoDoPost, dsFalha?: string): Promise<{post?: Post} | undefined> => {
    const antes = texto.id ? undefined : incertos.get(chaveDe(texto));
    const {ok, post} = antes ? await procurar(texto, antes) : {ok: true};
    if (!ok) {
      alertar(dsFalha ?? NAO_SALVOU);
      return undefined;
    }
    if (post?.dsTexto === texto.dsTexto) {
      incertos.delete(chaveDe(texto));
      return {post};
    }
    // The text was changed after a failure that was none: it takes the place of what arrived.
    const flSubstitui = post && !isVisto(post) && isEditavel(post);
    const resultado = await enviar(texto, flSubstitui ? post.id : undefined);
    if (resultado.outcome === 'ok') {
      const salvo = resultado.state.data;
      return {post: salvo ? lerPost(salvo) : undefined};
    }
    if (resultado.outcome === 'failed') alertar(dsFalha ?? (resultado.error || NAO_SALVOU));
    return undefined;
  };
}
