/*
 * Sends replies, comments and edits, and merges what was accepted into the topic's state. A send
 * enters through `enviar`, which cleans the text, refuses an empty one and holds the screen under
 * an operation name; then `salvar` stores it, and the handler for its kind updates the lists. The
 * composer for new and edited replies shares one operation name per topic, which the other
 * functions query before they touch an open edit. A false result means that the text was not
 * accepted.
 */
import {operations} from '@/core/hooks/operations';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {withinSession} from '@/core/session/withinSession';
import {isEmptyText, removeCaracteresASCII} from '@/core/texts/emoji';
import {ForumScreenLog} from '../ForumScreenLog';
import {comPost, mudarPost, type Post} from '../posts/listasDePosts';
import {isEditavel, PASSOU_DO_PRAZO} from '../posts/regrasDoPost';
import type {Buscas} from './buscas';
import {lerParticipacoes} from './lerParticipacoes';
import {mudarEmTodas} from './marcas';
import {criarSalvar, type TextoDoPost} from './salvarPost';
import type {EstadoDoTopico, TopicoAberto} from './TopicoAberto';
import {type ArquivoDaResposta, vincularArquivos} from './vincularArquivos';

const SEM_RESPOSTA = 'Ops! campo Resposta obrigatório!';
const SEM_COMENTARIO = 'Ops! campo Comentário obrigatório!';
const NAO_COMENTOU = 'Não foi possível cadastrar o comentário';

interface Resposta extends TextoDoPost {
  arquivos: readonly ArquivoDaResposta[];
}

export function envios(pagina: TopicoAberto, {reload, recarregar}: Buscas) {
  const {topico, estado, rascunhoDoPost, rascunhoDosArquivos, alertar, falhou, segurar, tellIfAway} = pagina;
  const salvar = criarSalvar(pagina);
  // It holds the topic's id and not a post's, so a new reply and an edit from the composer count
  // as the same operation. `editar`, `soltarEdicao` and `aguardarResposta` rely on this name to
  // notice one that is still running.
  const envioDaResposta = `responder ao tópico ${topico.id}`;

  // The counter goes up on each call, say from 4 to 5, so the state shows a new composition even
  // if `edicao` was undefined before and stays so.
  const iniciarCompositor = (edicao?: EstadoDoTopico['edicao']): void =>
    estado.change(({nrComposicao}) => ({edicao, nrComposicao: nrComposicao + 1}));

  /** Not while the edit is being sent, because its text would be lost if that failed. */
  function soltarEdicao(): void {
    if (estado.get().edicao && !operations.isRunning(envioDaResposta)) iniciarCompositor();
  }

  async function responder({arquivos, ...resposta}: Resposta): Promise<boolean> {
    const salvo = await salvar(resposta);
    // Nothing has been cleared up to here, so after a failure the drafts and the open edit are
    // still there.
    if (!salvo) return false;
    const {post} = salvo;
    if (resposta.id) ForumScreenLog.editarFinalizou(resposta.id);
    else {
      // Only the files are left to forget, because `salvar` has already dropped the text draft of
      // a new reply.
      rascunhoDosArquivos.forget();
      ForumScreenLog.respondeu(topico.id);
    }
    // This must come before `anexar`, whose callback looks the post up by its id in
    // `participacoes` and would change nothing if a new reply weren't there yet.
    if (post) estado.change(({participacoes}) => ({participacoes: comPost(participacoes, post)}));
    // An edit whose answer carried no post still has its own id. A new reply without a post has
    // none, so with files it ends in the message below, and without files it counts as complete.
    if (await anexar(post?.id ?? resposta.id, arquivos)) tellIfAway('Resposta enviada');
    else falhou('Sua resposta foi enviada, mas o arquivo não foi anexado.');
    announceSave();
    iniciarCompositor();
    reload();
    // True even if the files failed, since the text itself is already stored.
    return true;
  }

  async function anexar(idPost: number | undefined, arquivos: Resposta['arquivos']): Promise<boolean> {
    if (!arquivos.length) return true;
    if (!idPost) return false;
    // The callback runs for each file as it is attached. If two of three succeed, those two
    // already show on the post, whatever the overall result is.
    const flVinculados = await vincularArquivos(idPost, arquivos, anexo =>
      estado.change(({participacoes}) => ({
        participacoes: mudarPost(participacoes, idPost, post => ({
          ...post,
          respostaAnexoList: [...post.respostaAnexoList, anexo],
        })),
      })),
    );
    if (flVinculados) return true;
    // They may be attached although an answer got lost.
    const guardado = (await withinSession(lerParticipacoes(topico)))?.find(({id}) => id === idPost);
    // Covers both a list that couldn't be loaded and a list without this post.
    if (!guardado) return false;
    estado.change(({participacoes}) => ({participacoes: comPost(participacoes, guardado)}));
    const hashes = guardado.respostaAnexoList.map(({idCentralArquivo}) => idCentralArquivo.cdHash);
    // An uploaded name consists of the hash and an extension, so `ab12.pdf` matches the stored
    // hash `ab12`. A file without an upload doesn't count against the result.
    return arquivos.every(({uploaded}) => !uploaded || hashes.some(hash => uploaded.name.startsWith(hash)));
  }

  async function editarResposta(id: number, dsTexto: string): Promise<boolean> {
    const salvo = await salvar({id, dsTexto});
    if (!salvo) return false;
    ForumScreenLog.editarFinalizou(id);
    // Takes the text that the server returned, or the one that was sent if no post came back. `id`
    // may occur in both lists, so both are changed.
    mudarEmTodas(pagina, id, post => ({...post, dsTexto: salvo.post?.dsTexto ?? dsTexto}));
    return true;
  }

  async function comentar(dsTexto: string, idRespostaPai: number, id?: number): Promise<boolean> {
    // The parent's id is passed for an edit too, because `salvar` compares it when it searches the
    // student's posts for this text.
    const salvo = await salvar({id, dsTexto, idRespostaPai}, NAO_COMENTOU);
    if (!salvo) return false;
    const {post} = salvo;
    if (id) {
      ForumScreenLog.editarFinalizou(id);
      mudarEmTodas(pagina, id, comentario => ({...comentario, dsTexto}));
    } else {
      ForumScreenLog.comentou(idRespostaPai);
      if (post) {
        // A new comment goes to two places: under its parent, wherever that is shown, and into the
        // student's own posts as an entry of its own. `comPost` replaces an entry with the same
        // id, so it isn't doubled.
        mudarEmTodas(pagina, idRespostaPai, pai => ({...pai, respostaList: comPost(pai.respostaList, post)}));
        estado.change(({participacoes}) => ({participacoes: comPost(participacoes, post)}));
      }
    }
    tellIfAway('Comentário enviado');
    soltarEdicao();
    return true;
  }

  async function enviar(
    operacao: string,
    dsTexto: string,
    dsFalta: string,
    envio: (limpo: string) => Promise<boolean>,
  ): Promise<boolean> {
    // Removes the emoji, in spite of its name.
    const limpo = removeCaracteresASCII(dsTexto);
    // Checked after the cleaning, so a text of nothing but emoji is refused as well.
    if (isEmptyText(limpo)) {
      alertar(dsFalta);
      return false;
    }
    // The screen is released in `finally`, so it doesn't stay held if `envio` throws. When `once`
    // gives undefined, the caller gets false.
    const flEnviado = await operations.once(operacao, async () => {
      segurar(true);
      try {
        return await envio(limpo);
      } finally {
        segurar(false);
      }
    });
    return flEnviado ?? false;
  }

  return {
    envioDaResposta,
    /** For an answer that was already being sent when the screen opened. */
    async aguardarResposta(): Promise<void> {
      // The running send belongs to an earlier page object with its own state. This page therefore
      // has to load the student's posts again, which `reload` would skip if they were already
      // there.
      if (!(await withinSession(operations.ended(envioDaResposta)))) return;
      iniciarCompositor();
      recarregar();
    },
    soltarEdicao,
    // Does nothing while a reply is being sent, as a new composition would replace the one on its
    // way. After the time limit it only shows the alert.
    editar(resposta: Post): void {
      const {id, dsTexto} = resposta;
      if (operations.isRunning(envioDaResposta)) return;
      if (!isEditavel(resposta)) return alertar(PASSOU_DO_PRAZO);
      ForumScreenLog.editarIniciou(id);
      iniciarCompositor({id, dsTexto: dsTexto ?? ''});
    },
    limparResposta(flRegistrar: boolean): void {
      // During an edit the draft of the new reply is kept, because it isn't the text being
      // cleared.
      if (!estado.get().edicao) rascunhoDoPost().forget();
      if (flRegistrar) ForumScreenLog.limpou();
      soltarEdicao();
    },
    postForumRespostaApi: (resposta: Resposta) =>
      enviar(envioDaResposta, resposta.dsTexto, SEM_RESPOSTA, dsTexto => responder({...resposta, dsTexto})),
    postForumEditResposta: (id: number, dsTexto: string) =>
      enviar(`editar post ${id}`, dsTexto, SEM_RESPOSTA, limpo => editarResposta(id, limpo)),
    // Edits are named by the comment and new comments by their parent, so comments on two
    // different replies can be sent side by side.
    postForumComentarioApi: (dsTexto: string, idRespostaPai: number, id?: number) =>
      id
        ? enviar(`editar post ${id}`, dsTexto, SEM_COMENTARIO, limpo => comentar(limpo, idRespostaPai, id))
        : enviar(`comentar post ${idRespostaPai}`, dsTexto, NAO_COMENTOU, limpo =>
            comentar(limpo, idRespostaPai),
          ),
  };
}

export type Envios = ReturnType<typeof envios>;
