import {isTextoVazio, removeCaracteresASCII} from '../../../../core/texts/emoji';
import {requestForumMinhasParticipacoes, requestForumResposta} from '../../../../store/requests';
import {ForumScreenLog} from '../ForumScreenLog';
import {lerPost, lerPosts, mudarPost, type Post} from '../posts/listasDePosts';
import {isEditavel, PASSOU_DO_PRAZO} from '../posts/regrasDoPost';
import type {Buscas} from './buscas';
import {mudarEmTodas} from './marcas';
import type {Edicao, TopicoAberto} from './TopicoAberto';
import {type ArquivoDaResposta, vincularArquivos} from './vincularArquivos';

const NAO_RESPONDEU = 'Não foi possível inserir a resposta';
const NAO_COMENTOU = 'Não foi possível cadastrar o comentário';

interface Texto {
  /** Of the post that is changed; none for a new one. */
  id?: number;
  dsTexto: string;
  /** The reply that a comment belongs to. */
  idRespostaPai?: number;
}

type Salvo = {post: Post | undefined} | {dsFalha: string} | undefined;

/** Everything that the student writes. Each send resolves with true once the server has accepted it. */
export function envios(pagina: TopicoAberto, {reload}: Buscas) {
  const {topico, estado, ocupacao, alertar} = pagina;
  /** New posts of which nobody knows whether the server has them. */
  const incertos = new Set<string>();
  let emCurso = 0;

  /** The post that an earlier try left on the server although its answer was lost. */
  async function procurar({dsTexto, idRespostaPai}: Texto): Promise<Salvo> {
    const resultado = await requestForumMinhasParticipacoes({idTopico: topico.id});
    if (resultado.outcome === 'superseded') return undefined;
    if (resultado.outcome === 'failed') return {dsFalha: NAO_RESPONDEU};
    const conhecidos = estado.ler().participacoes;
    const post = lerPosts(resultado.state.data).find(
      um =>
        um.dsTexto === dsTexto &&
        (um.idRespostaPai ?? undefined) === idRespostaPai &&
        !conhecidos.some(({id}) => id === um.id),
    );
    return {post};
  }

  /** Nothing when the session has changed. */
  async function salvar(texto: Texto): Promise<Salvo> {
    const chave = JSON.stringify(texto);
    if (incertos.has(chave)) {
      const achado = await procurar(texto);
      if (!achado || 'dsFalha' in achado || achado.post) return achado;
    }
    const resultado = await requestForumResposta({idTopico: topico.id, ...texto});
    if (resultado.outcome === 'superseded') return undefined;
    if (resultado.outcome === 'failed') {
      if (!texto.id) incertos.add(chave);
      return {dsFalha: resultado.error || NAO_RESPONDEU};
    }
    incertos.delete(chave);
    return {post: resultado.state.data ? lerPost(resultado.state.data) : undefined};
  }

  function iniciarCompositor(edicao?: Edicao): void {
    estado.mudar(({nrComposicao}) => ({edicao, nrComposicao: nrComposicao + 1}));
  }

  /** Ends an edit in the composer. One that is being sent ends by itself, or its text would be lost with a failure. */
  function soltarEdicao(): void {
    if (estado.ler().edicao && !ocupacao.isOcupado('responder')) iniciarCompositor();
  }

  async function responder(resposta: Texto, arquivos: readonly ArquivoDaResposta[]): Promise<boolean> {
    const salvo = await salvar(resposta);
    if (!salvo) return false;
    if ('dsFalha' in salvo) {
      alertar(salvo.dsFalha);
      return false;
    }
    const {post} = salvo;
    if (resposta.id) ForumScreenLog.editarFinalizou(resposta.id);
    else ForumScreenLog.respondeu(topico.id);
    if (post) {
      estado.mudar(({participacoes}) => ({
        participacoes: [...participacoes.filter(({id}) => id !== post.id), post],
      }));
    }
    const idPost = post?.id ?? resposta.id;
    const temTodos =
      idPost !== undefined &&
      (await vincularArquivos(idPost, arquivos, anexo =>
        estado.mudar(({participacoes}) => ({
          participacoes: mudarPost(participacoes, idPost, um => ({
            ...um,
            respostaAnexoList: [...um.respostaAnexoList, anexo],
          })),
        })),
      ));
    if (!temTodos && arquivos.length) alertar('Sua resposta foi enviada, mas o arquivo não foi anexado.');
    iniciarCompositor();
    reload();
    return true;
  }

  async function editarResposta(id: number, dsTexto: string): Promise<boolean> {
    const salvo = await salvar({id, dsTexto});
    if (!salvo) return false;
    if ('dsFalha' in salvo) {
      alertar(salvo.dsFalha);
      return false;
    }
    ForumScreenLog.editarFinalizou(id);
    mudarEmTodas(pagina, id, post => ({...post, dsTexto: salvo.post?.dsTexto ?? dsTexto}));
    return true;
  }

  async function comentar(comentario: Texto & {idRespostaPai: number}): Promise<boolean> {
    const {id, dsTexto, idRespostaPai} = comentario;
    const salvo = await salvar(comentario);
    if (!salvo) return false;
    if ('dsFalha' in salvo) {
      alertar(NAO_COMENTOU);
      return false;
    }
    if (id) {
      ForumScreenLog.editarFinalizou(id);
      mudarEmTodas(pagina, id, post => ({...post, dsTexto}));
    } else {
      ForumScreenLog.comentou(idRespostaPai);
      const {post} = salvo;
      if (post) {
        mudarEmTodas(pagina, idRespostaPai, pai => ({...pai, respostaList: [...pai.respostaList, post]}));
        estado.mudar(({participacoes}) => ({participacoes: [...participacoes, post]}));
      }
    }
    soltarEdicao();
    return true;
  }

  /** Refuses what has no text, without asking the server. */
  async function comTexto(dsTexto: string | undefined, dsFalta: string, enviar: (texto: string) => unknown) {
    const texto = removeCaracteresASCII(dsTexto ?? '');
    if (isTextoVazio(texto)) {
      alertar(dsFalta);
      return false;
    }
    emCurso++;
    try {
      return (await enviar(texto)) === true;
    } finally {
      emCurso--;
    }
  }

  return {
    isEnviando: () => emCurso > 0,
    soltarEdicao,
    /** Takes an own reply into the composer, unless that is sending. */
    editar(resposta: Post): void {
      const {id, dsTexto} = resposta;
      if (ocupacao.isOcupado('responder')) return;
      if (!isEditavel(resposta)) return alertar(PASSOU_DO_PRAZO);
      ForumScreenLog.editarIniciou(id);
      iniciarCompositor({id, dsTexto: dsTexto ?? ''});
    },
    limparResposta(): void {
      ForumScreenLog.limpou();
      soltarEdicao();
    },
    postForumRespostaApi: (dsTexto: string, id: number | undefined, arquivos: readonly ArquivoDaResposta[]) =>
      comTexto(dsTexto, 'Ops! campo Resposta obrigatório!', texto =>
        ocupacao.durante('responder', () => responder({id, dsTexto: texto}, arquivos)),
      ),
    postForumEditResposta: (id: number, dsTexto: string) =>
      comTexto(dsTexto, 'Ops! campo Resposta obrigatório!', texto =>
        ocupacao.durante(`editar ${id}`, () => editarResposta(id, texto)),
      ),
    postForumComentarioApi: (dsTexto: string, idRespostaPai: number, id?: number) =>
      comTexto(dsTexto, id ? 'Ops! campo Comentário obrigatório!' : NAO_COMENTOU, texto =>
        ocupacao.durante(id ? `editar ${id}` : `comentar ${idRespostaPai}`, () =>
          comentar({id, dsTexto: texto, idRespostaPai}),
        ),
      ),
  };
}

export type Envios = ReturnType<typeof envios>;
