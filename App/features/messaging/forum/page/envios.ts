import {announceSave} from '../../../../core/hooks/useReloadAfterSave';
import {naSessao} from '../../../../core/session/naSessao';
import {isTextoVazio, removeCaracteresASCII} from '../../../../core/texts/emoji';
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

/** Everything that the student writes. Each send resolves with true once the server has accepted it. */
export function envios(pagina: TopicoAberto, {reload, recarregar}: Buscas) {
  const {topico, estado, operations, rascunhoDoPost, alertar, falhou, segurar, tellIfAway} = pagina;
  const salvar = criarSalvar(pagina);
  const isMesmaSessao = naSessao();
  let emCurso = 0;
  let flFechada = false;
  let lerCompositor = (): Composicao => ({dsTexto: ''});
  /** A new answer that gave way to an edit. */
  let interrompida: Composicao | undefined;

  function iniciarCompositor(composicao = interrompida): void {
    if (composicao === interrompida) interrompida = undefined;
    estado.change(({nrComposicao}) => ({composicao, nrComposicao: nrComposicao + 1}));
  }

  /** Ends an edit in the composer. One that is being sent ends by itself, or its text would be lost with a failure. */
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
    // Another answer may have been begun since the page was left.
    if (!flFechada || respostasNaoEnviadas.get(topico.id)?.dsTexto === resposta.dsTexto)
      respostasNaoEnviadas.delete(topico.id);
    const {post} = salvo;
    if (resposta.id) {
      ForumScreenLog.editarFinalizou(resposta.id);
    } else {
      rascunhoDoPost().esquecer();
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

  /** Refuses what has no text, without asking the server, and a second send of the same kind. */
  async function enviar(
    operacao: string,
    dsTexto: string,
    dsFalta: string,
    envio: (limpo: string) => Promise<boolean>,
  ): Promise<boolean> {
    const limpo = removeCaracteresASCII(dsTexto);
    if (isTextoVazio(limpo)) {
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
    /** An answer that was on its way when the page opened stands in its field, locked, until its end is known. */
    async aguardarResposta(): Promise<void> {
      if (!operations.isRunning('responder')) return;
      await operations.ended('responder');
      if (flFechada || !isMesmaSessao()) return;
      iniciarCompositor(respostasNaoEnviadas.get(topico.id));
      respostasNaoEnviadas.delete(topico.id);
      recarregar();
    },
    /** What was on its way when the phone ended the app isn't there to be sent again, if it has arrived. */
    async soltarEnviados(): Promise<void> {
      // Of what was sent since then the student has read the end.
      if (estado.get().composicao) return;
      for (const {dsTexto, idRespostaPai} of estado.get().participacoes) {
        const rascunho = rascunhoDoPost(idRespostaPai);
        if (!dsTexto || (await rascunho.ler())?.dsTexto !== dsTexto) continue;
        rascunho.esquecer();
        if (!idRespostaPai && !operations.isRunning('responder')) iniciarCompositor();
      }
    },
    /** The composer tells how to read what stands in it. */
    ligarCompositor(ler: () => Composicao): void {
      lerCompositor = ler;
    },
    soltarEdicao,
    /** At the end of the page. An edit isn't kept: its reply stands as it was. */
    guardarResposta(): void {
      flFechada = true;
      const escrita = lerCompositor();
      const nova = escrita.id ? interrompida : escrita;
      const flSegue = !escrita.id && operations.isRunning('responder');
      if (nova && isEscrita(nova) && !flSegue && isMesmaSessao()) respostasNaoEnviadas.set(topico.id, nova);
    },
    /** Takes an own reply into the composer, unless that is sending. */
    editar(resposta: Post): void {
      const {id, dsTexto} = resposta;
      if (operations.isRunning('responder')) return;
      if (!isEditavel(resposta)) return alertar(PASSOU_DO_PRAZO);
      ForumScreenLog.editarIniciou(id);
      const escrita = lerCompositor();
      if (!escrita.id && isEscrita(escrita)) interrompida = escrita;
      iniciarCompositor({id, dsTexto: dsTexto ?? ''});
    },
    /** Empties the composer; of that only a text without a sent file is logged. */
    limparResposta(flRegistrar: boolean): void {
      respostasNaoEnviadas.delete(topico.id);
      if (!estado.get().composicao?.id) rascunhoDoPost().esquecer();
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
