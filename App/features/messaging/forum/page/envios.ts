import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {captureSession} from '@/core/session/captureSession';
import {isEmptyText, removeCaracteresASCII} from '@/core/texts/emoji';
import {ForumScreenLog} from '../ForumScreenLog';
import {comPost, mudarPost, type Post} from '../posts/listasDePosts';
import {isEditavel, PASSOU_DO_PRAZO} from '../posts/regrasDoPost';
import type {Buscas} from './buscas';
import {mudarEmTodas} from './marcas';
import {type Composicao, respostasNaoEnviadas} from './respostasNaoEnviadas';
import {criarSalvar} from './salvarPost';
import type {TopicoAberto} from './TopicoAberto';
import {vincularArquivos} from './vincularArquivos';

const SEM_RESPOSTA = 'Ops! campo Resposta obrigatório!';
const NAO_COMENTOU = 'Não foi possível cadastrar o comentário';

const isEscrita = ({dsTexto, arquivos}: Composicao): boolean => Boolean(dsTexto || arquivos?.length);

export function envios(pagina: TopicoAberto, {reload, recarregar}: Buscas) {
  const {topico, estado, operations, rascunhoDoPost, alertar, falhou, segurar, tellIfAway} = pagina;
  const salvar = criarSalvar(pagina);
  const isMesmaSessao = captureSession();
  let emCurso = 0;
  let flFechada = false;
  let lerCompositor = (): Composicao => ({dsTexto: ''});
  /** A new answer that was begun before the edit of an earlier one. It returns after the edit. */
  let interrompida: Composicao | undefined;

  function iniciarCompositor(composicao = interrompida): void {
    if (composicao === interrompida) interrompida = undefined;
    estado.change(({nrComposicao}) => ({composicao, nrComposicao: nrComposicao + 1}));
  }

  /** Not while the edit is being sent, because its text would be lost if that failed. */
  function soltarEdicao(): void {
    if (estado.get().composicao?.id && !operations.isRunning('responder')) iniciarCompositor();
  }

  async function responder({arquivos = [], ...resposta}: Composicao): Promise<boolean> {
    const guardar = () => respostasNaoEnviadas.set(topico.id, {...resposta, arquivos});
    guardar();
    const salvo = await salvar(resposta);
    if (!salvo) {
      if (isMesmaSessao()) guardar();
      return false;
    }
    // After leaving the screen, the student may have begun another answer, which must not be deleted.
    if (!flFechada || respostasNaoEnviadas.get(topico.id)?.dsTexto === resposta.dsTexto)
      respostasNaoEnviadas.delete(topico.id);
    const {post} = salvo;
    if (resposta.id) {
      ForumScreenLog.editarFinalizou(resposta.id);
    } else {
      rascunhoDoPost().forget();
      ForumScreenLog.respondeu(topico.id);
    }
    if (post) {
      estado.change(({participacoes}) => ({participacoes: comPost(participacoes, post)}));
    }
    if (!(await anexar(post?.id ?? resposta.id, arquivos)))
      falhou('Sua resposta foi enviada, mas o arquivo não foi anexado.');
    announceSave();
    tellIfAway('Resposta enviada');
    iniciarCompositor();
    reload();
    return true;
  }

  async function anexar(idPost: number | undefined, arquivos: NonNullable<Composicao['arquivos']>) {
    if (!arquivos.length) return true;
    if (!idPost) return false;
    return vincularArquivos(idPost, arquivos, anexo =>
      estado.change(({participacoes}) => ({
        participacoes: mudarPost(participacoes, idPost, post => ({
          ...post,
          respostaAnexoList: [...post.respostaAnexoList, anexo],
        })),
      })),
    );
  }

  async function editarResposta(id: number, dsTexto: string): Promise<boolean> {
    const salvo = await salvar({id, dsTexto});
    if (!salvo) return false;
    ForumScreenLog.editarFinalizou(id);
    mudarEmTodas(pagina, id, post => ({...post, dsTexto: salvo.post?.dsTexto ?? dsTexto}));
    return true;
  }

  async function comentar(dsTexto: string, idRespostaPai: number, id?: number): Promise<boolean> {
    const salvo = await salvar({id, dsTexto, idRespostaPai}, NAO_COMENTOU);
    if (!salvo) return false;
    const {post} = salvo;
    if (id) {
      ForumScreenLog.editarFinalizou(id);
      mudarEmTodas(pagina, id, comentario => ({...comentario, dsTexto}));
    } else {
      ForumScreenLog.comentou(idRespostaPai);
    }
    if (!id && post) {
      mudarEmTodas(pagina, idRespostaPai, pai => ({...pai, respostaList: comPost(pai.respostaList, post)}));
      estado.change(({participacoes}) => ({participacoes: comPost(participacoes, post)}));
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
    if (isEmptyText(limpo)) {
      alertar(dsFalta);
      return false;
    }
    segurar(++emCurso > 0);
    try {
      return (await operations.once(operacao, () => envio(limpo))) ?? false;
    } finally {
      segurar(--emCurso > 0);
    }
  }

  return {
    /** After an answer that was already being sent when the screen opened, the composer starts anew. */
    async aguardarResposta(): Promise<void> {
      if (!operations.isRunning('responder')) return;
      await operations.ended('responder');
      if (flFechada || !isMesmaSessao()) return;
      iniciarCompositor(respostasNaoEnviadas.get(topico.id));
      respostasNaoEnviadas.delete(topico.id);
      recarregar();
    },
    /** If the app ended during the sending, the draft is still there, and the student might send it again. */
    async soltarEnviados(): Promise<void> {
      // A text from the app's memory shows that the app hasn't ended since it was written.
      if (estado.get().composicao) return;
      for (const {dsTexto, idRespostaPai} of estado.get().participacoes) {
        const rascunho = rascunhoDoPost(idRespostaPai);
        const escrito = await rascunho.read();
        // What the student is typing may have the same words as an older post.
        if (!escrito?.flEnviado || escrito.dsTexto !== dsTexto) continue;
        rascunho.forget();
        if (!idRespostaPai && !operations.isRunning('responder')) iniciarCompositor();
      }
    },
    ligarCompositor(ler: () => Composicao): void {
      lerCompositor = ler;
    },
    soltarEdicao,
    /** Keeps a new answer until the screen opens again, but not the edit of an earlier one. */
    guardarResposta(): void {
      flFechada = true;
      const escrita = lerCompositor();
      const nova = escrita.id ? interrompida : escrita;
      const flSegue = !escrita.id && operations.isRunning('responder');
      if (nova && isEscrita(nova) && !flSegue && isMesmaSessao()) respostasNaoEnviadas.set(topico.id, nova);
    },
    editar(resposta: Post): void {
      const {id, dsTexto} = resposta;
      if (operations.isRunning('responder')) return;
      if (!isEditavel(resposta)) return alertar(PASSOU_DO_PRAZO);
      ForumScreenLog.editarIniciou(id);
      const escrita = lerCompositor();
      if (!escrita.id && isEscrita(escrita)) interrompida = escrita;
      iniciarCompositor({id, dsTexto: dsTexto ?? ''});
    },
    limparResposta(flRegistrar: boolean): void {
      respostasNaoEnviadas.delete(topico.id);
      if (!estado.get().composicao?.id) rascunhoDoPost().forget();
      if (flRegistrar) ForumScreenLog.limpou();
      soltarEdicao();
    },
    postForumRespostaApi: (resposta: Composicao) =>
      enviar('responder', resposta.dsTexto, SEM_RESPOSTA, dsTexto => responder({...resposta, dsTexto})),
    postForumEditResposta: (id: number, dsTexto: string) =>
      enviar(`editar ${id}`, dsTexto, SEM_RESPOSTA, limpo => editarResposta(id, limpo)),
    postForumComentarioApi: (dsTexto: string, idRespostaPai: number, id?: number) =>
      id
        ? enviar(`editar ${id}`, dsTexto, 'Ops! campo Comentário obrigatório!', limpo =>
            comentar(limpo, idRespostaPai, id),
          )
        : enviar(`comentar ${idRespostaPai}`, dsTexto, NAO_COMENTOU, limpo => comentar(limpo, idRespostaPai)),
  };
}

export type Envios = ReturnType<typeof envios>;
