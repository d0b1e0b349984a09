import {session} from '../../../../core/session/session';
import {requestForumMinhasParticipacoes, requestForumResposta} from '../../../../store/requests';
import {lerPost, lerPosts, type Post} from '../posts/listasDePosts';
import type {TopicoAberto} from './TopicoAberto';

const NAO_SALVOU = 'Não foi possível inserir a resposta';

export interface TextoDoPost {
  /** Of the post that is changed; none for a new one. */
  id?: number;
  dsTexto: string;
  /** The reply that a comment belongs to. */
  idRespostaPai?: number;
}

/**
 * New posts, each with its topic, of which nobody knows whether the server has them; and which posts of the student
 * were known before.
 */
const incertos = new Map<string, Set<number>>();
session.onRaise(() => incertos.clear());

/** Saves what the student wrote. Without a result the server hasn't accepted it, and he has read why. */
export function criarSalvar({topico, estado, alertar}: TopicoAberto) {
  /** The answer to an earlier try may have been lost on its way: then the student's own posts have one more. */
  async function procurar({dsTexto, idRespostaPai}: TextoDoPost, conhecidos: Set<number>) {
    const resultado = await requestForumMinhasParticipacoes({idTopico: topico.id});
    if (resultado.outcome !== 'ok') return {ok: false};
    const post = lerPosts(resultado.state.data).find(
      um =>
        um.dsTexto === dsTexto && (um.idRespostaPai ?? undefined) === idRespostaPai && !conhecidos.has(um.id),
    );
    return {ok: true, post};
  }

  return async (texto: TextoDoPost, dsFalha?: string): Promise<{post?: Post} | undefined> => {
    const chave = JSON.stringify([topico.id, texto]);
    const conhecidos = incertos.get(chave);
    if (conhecidos) {
      const {ok, post} = await procurar(texto, conhecidos);
      if (!ok) {
        alertar(dsFalha ?? NAO_SALVOU);
        return undefined;
      }
      incertos.delete(chave);
      if (post) return {post};
    }
    const proprios = new Set(estado.ler().participacoes.map(({id}) => id));
    const resultado = await requestForumResposta({idTopico: topico.id, ...texto});
    if (resultado.outcome === 'ok') {
      const post = resultado.state.data;
      return {post: post ? lerPost(post) : undefined};
    }
    if (resultado.outcome === 'failed') {
      if (!texto.id) incertos.set(chave, proprios);
      alertar(dsFalha ?? (resultado.error || NAO_SALVOU));
    }
    return undefined;
  };
}
