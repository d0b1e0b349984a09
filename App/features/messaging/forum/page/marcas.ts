/*
 * Switches likes and pins on and off, and provides the function that changes a post in both lists
 * of the state. The record on the post passed in decides the direction: if there is one it is
 * deleted by its id, otherwise one is saved. The lists change only after the server has accepted.
 */
import {mainApi} from '@/api/main/MainApi';
import {operations} from '@/core/hooks/operations';
import {withinSession} from '@/core/session/withinSession';
import {ForumScreenLog} from '../ForumScreenLog';
import {mudarPost, type Post} from '../posts/listasDePosts';
import type {Buscas} from './buscas';
import type {TopicoAberto} from './TopicoAberto';

/** Removes the post if `mudar` gives undefined. */
export function mudarEmTodas(
  {estado}: TopicoAberto,
  id: number,
  mudar: (post: Post) => Post | undefined,
): void {
  // Both lists change in a single step. `mudar` runs once for each copy found, nested comments
  // included, so it must give a result that depends only on its argument.
  estado.change(({respostas, participacoes}) => ({
    respostas: mudarPost(respostas, id, mudar),
    participacoes: mudarPost(participacoes, id, mudar),
  }));
}

export function marcas(pagina: TopicoAberto, {acertarPagina}: Buscas) {
  const {estado} = pagina;

  async function curtir({id, idRespostaCurtida}: Post): Promise<void> {
    const api = mainApi();
    if (idRespostaCurtida) {
      const {ok} = await withinSession(api.deleteRespostaCurtida({id: idRespostaCurtida.id}));
      if (!ok) return;
      ForumScreenLog.descurtiu(id);
      // Each copy is checked again: one with the like goes from 5 to 4, while one that was
      // reloaded without it keeps its number.
      mudarEmTodas(pagina, id, post =>
        post.idRespostaCurtida ? {...post, nrCurtida: post.nrCurtida - 1, idRespostaCurtida: null} : post,
      );
      return;
    }
    const {ok, data} = await withinSession(api.saveRespostaCurtida({idResposta: {id}}));
    if (!ok) return;
    ForumScreenLog.curtiu(id);
    // Without the id of the new record the like couldn't be removed later, so the lists stay as
    // they are.
    if (!data) return;
    // If the replies were loaded again meanwhile, they already contain this like, which would count twice.
    mudarEmTodas(pagina, id, post =>
      post.idRespostaCurtida
        ? post
        : {...post, nrCurtida: post.nrCurtida + 1, idRespostaCurtida: {id: data.id}},
    );
  }

  async function marcar({id, idRespostaMarcado}: Post): Promise<void> {
    const api = mainApi();
    const marca = idRespostaMarcado
      ? await withinSession(api.deleteRespostaMarcado({id: idRespostaMarcado.id}))
      : await withinSession(api.saveRespostaMarcado({idResposta: {id}}));
    if (!marca.ok) return;
    if (idRespostaMarcado) ForumScreenLog.desmarcou(id);
    else ForumScreenLog.marcou(id);
    // Null means unpinned, while undefined means that a pin was accepted without a record coming
    // back. Only the latter stops here.
    const nova = idRespostaMarcado ? null : (marca.data as {id: number} | undefined);
    if (nova === undefined) return;
    mudarEmTodas(pagina, id, post => ({...post, idRespostaMarcado: nova && {id: nova.id}}));
    // Under the filter a pin or unpin changes the length of the server's list. With 6 shown and
    // one unpinned, 5 count, so page 2 is next.
    if (estado.get().marcadas) acertarPagina();
  }

  return {
    curtir: (post: Post) => operations.once(`curtir post ${post.id}`, () => curtir(post)),
    marcar: (post: Post) => operations.once(`marcar post ${post.id}`, () => marcar(post)),
  };
}
