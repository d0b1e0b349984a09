/*
 * Deletes replies, comments and attachments once the student has confirmed. The time limit and the
 * check for comments come before the question, and the request runs only after it. If the server
 * doesn't report success, the student's own posts are loaded to see whether the record is gone
 * anyway. Only then are both lists changed, and for a listed reply the next page number is
 * corrected too.
 */
import type {AnexoForum} from '@/api/main/forumTypes';
import {mainApi} from '@/api/main/MainApi';
import {operations} from '@/core/hooks/operations';
import {withinSession} from '@/core/session/withinSession';
import {ForumScreenLog} from '../ForumScreenLog';
import type {Post} from '../posts/listasDePosts';
import {isEditavel, PASSOU_DO_PRAZO} from '../posts/regrasDoPost';
import type {Buscas} from './buscas';
import type {Envios} from './envios';
import {lerParticipacoes} from './lerParticipacoes';
import {mudarEmTodas} from './marcas';
import type {TopicoAberto} from './TopicoAberto';

const NAO_EXCLUIU = 'Não foi possível excluir, por favor, tente novamente mais tarde';
const NAO_REMOVEU = 'Não foi possível remover o anexo, por favor, tente novamente mais tarde';

export function exclusoes(pagina: TopicoAberto, {acertarPagina}: Buscas, {soltarEdicao}: Envios) {
  const {topico, estado, alertar, falhou, perguntar} = pagina;

  /** The two lists were loaded at different times, so a new comment may be in only one of them. */
  const temComentarios = ({id}: Post): boolean => {
    const {respostas, participacoes} = estado.get();
    // Looks at the copies in both lists, and one copy with a comment is enough to block the
    // deletion.
    return [...respostas, ...participacoes].some(post => post.id === id && post.respostaList.length > 0);
  };

  /** After a lost answer the student would otherwise try again, and the server would refuse every time. */
  async function jaSumiu(isEste: (post: Post) => boolean): Promise<boolean> {
    const posts = await withinSession(lerParticipacoes(topico));
    // Undefined means that the list couldn't be loaded. That proves nothing, so the deletion still
    // counts as failed.
    return posts !== undefined && !posts.some(isEste);
  }

  async function excluir({id}: Post, flSoltarEdicao: boolean): Promise<void> {
    const {ok} = await withinSession(mainApi().deleteForumResposta({id}));
    if (!ok && !(await jaSumiu(post => post.id === id))) return falhou(NAO_EXCLUIU);
    ForumScreenLog.removeu(id);
    // Has to be read before `mudarEmTodas`, which takes the post out of the list. Comments aren't
    // entries of `respostas` and don't shift its pages.
    const flListada = estado.get().respostas.some(resposta => resposta.id === id);
    mudarEmTodas(pagina, id, () => undefined);
    // With 6 replies loaded the next page is 3. After one is deleted 5 remain, and floor(5 / 3) +
    // 1 gives page 2, which now holds a reply that page 3 would have missed. Replies already known
    // are filtered out on loading.
    if (flListada) acertarPagina();
    if (flSoltarEdicao) soltarEdicao();
  }

  // Comments pass false for `flSoltarEdicao`, so deleting one leaves an open edit of a reply
  // alone.
  function confirmar(post: Post, msg: string, flSoltarEdicao = true): void {
    perguntar({
      msg,
      btnCancelText: 'Não',
      onPressConfirm: () =>
        void operations.once(`excluir post ${post.id}`, () => excluir(post, flSoltarEdicao)),
    });
  }

  // Returns the handler for one kind of post with its question built in. The time limit is tested
  // first, so an old post with comments gets the message about the time.
  const comRegras = (msg: string) => (post: Post) => {
    if (!isEditavel(post)) alertar(PASSOU_DO_PRAZO);
    else if (temComentarios(post)) alertar('Ops! Já temos comentários para esta resposta!');
    else confirmar(post, msg);
  };

  // The list is loaded only if the status isn't 200, as `&&` stops before `jaSumiu` otherwise.
  async function removerAnexo({id}: AnexoForum, idPost: number): Promise<void> {
    const {status} = await withinSession(mainApi().deleteAnexoResposta({id}));
    if (
      status !== 200 &&
      !(await jaSumiu(({respostaAnexoList}) => respostaAnexoList.some(um => um.id === id)))
    )
      return falhou(NAO_REMOVEU);
    // The post itself stays, so neither the count of replies nor the page number changes.
    mudarEmTodas(pagina, idPost, post => ({
      ...post,
      respostaAnexoList: post.respostaAnexoList.filter(anexo => anexo.id !== id),
    }));
    alertar('Anexo removido com sucesso', 'Sucesso');
  }

  return {
    deletar: comRegras('Deseja realmente excluir a participação?'),
    deletarDiscussoes: comRegras('Deseja realmente excluir a resposta?'),
    // Has its own wording and skips the check for comments.
    deletarComentarios(comentario: Post): void {
      if (isEditavel(comentario)) confirmar(comentario, 'Deseja realmente excluir o comentário?', false);
      else alertar('Ops! Já se passaram 30 minutos desde o cadastro do comentário!');
    },
    deletarAnexo(anexo: AnexoForum, {id}: Post): void {
      perguntar({
        titulo: 'ATENÇÃO!',
        msg: 'Tem certeza que deseja remover o anexo?',
        btnCancelText: 'Não',
        btnConfirmText: 'Sim',
        // The name is the same as the `operacao` of the remove button in `AnexosDoPost`.
        onPressConfirm: () =>
          void operations.once(`remover anexo ${anexo.id}`, () => removerAnexo(anexo, id)),
      });
    },
  };
}
