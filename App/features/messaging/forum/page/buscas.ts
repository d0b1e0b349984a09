import {
  requestForumDiscussoes,
  requestForumDiscussoesMarcadas,
  requestForumMinhasParticipacoes,
} from '../../../../store/requests';
import {ForumScreenLog} from '../ForumScreenLog';
import {lerPosts, type Post} from '../posts/listasDePosts';
import {respostasNaoEnviadas} from './respostasNaoEnviadas';
import type {EstadoDoTopico, TopicoAberto} from './TopicoAberto';

const POR_PAGINA = 3;

/** How many of the replies held stand in the server's list too: an unpinned one stays on screen. */
const contar = ({respostas, marcadas}: EstadoDoTopico): number =>
  marcadas ? respostas.filter(({idRespostaMarcado}) => idRespostaMarcado).length : respostas.length;

const semOs = (conhecidos: readonly Post[]) => {
  const ids = new Set(conhecidos.map(({id}) => id));
  return ({id}: Post) => !ids.has(id);
};

/** The loads of the topic page. The latest page asked for wins; one that failed is the next one asked for. */
export function buscas({topico, cdShortname, estado, alertar}: TopicoAberto) {
  let ultimoPedido = 0;

  async function buscarPagina(): Promise<void> {
    const pedido = ++ultimoPedido;
    const {marcadas, page} = estado.get();
    const consulta = {idTopico: topico.id, page, offSet: POR_PAGINA};
    estado.change({flBuscando: true, flFalhou: false});
    const resultado = await (marcadas
      ? requestForumDiscussoesMarcadas(consulta)
      : requestForumDiscussoes({...consulta, cdShortname}));
    if (pedido !== ultimoPedido) return;
    if (resultado.outcome !== 'ok') {
      estado.change({flBuscando: false, flFalhou: true});
      if (resultado.outcome === 'failed') alertar(resultado.error || 'Não foi possível buscar as respostas');
      return;
    }
    const {listData, totalRegisters} = resultado.state.data ?? {};
    estado.change(({respostas}) => ({
      respostas: [...respostas, ...lerPosts(listData).filter(semOs(respostas))],
      page: page + 1,
      totalRegisters: Number(totalRegisters),
      flBuscando: false,
    }));
  }

  async function buscarParticipacoes(): Promise<void> {
    const resultado = await requestForumMinhasParticipacoes({idTopico: topico.id});
    if (resultado.outcome === 'failed') alertar(resultado.error || 'Não foi possível buscar o fórum');
    if (resultado.outcome !== 'ok') return;
    const lista = lerPosts(resultado.state.data);
    // What was written while the list was on its way may be missing in it.
    estado.change(({participacoes}) => ({
      participacoes: [...lista, ...participacoes.filter(semOs(lista))],
      temParticipacoes: true,
    }));
  }

  function recomecar(marcadas: boolean): void {
    estado.change({respostas: [], page: 1, totalRegisters: undefined, marcadas});
    void buscarPagina();
  }

  return {
    /** Ends when the student's own posts are there. */
    abrir(): Promise<void> {
      respostasNaoEnviadas.delete(topico.id);
      ForumScreenLog.acessoTela(topico.id);
      void buscarPagina();
      return buscarParticipacoes();
    },
    verMais(): void {
      const {totalRegisters} = estado.get();
      if (!totalRegisters || totalRegisters !== contar(estado.get())) void buscarPagina();
    },
    reload(): void {
      recomecar(estado.get().marcadas);
      if (!estado.get().temParticipacoes) void buscarParticipacoes();
    },
    /** All that the page shows. */
    recarregar(): void {
      recomecar(estado.get().marcadas);
      void buscarParticipacoes();
    },
    filtroMarcado(): void {
      const {marcadas} = estado.get();
      if (marcadas) ForumScreenLog.desfiltrou();
      else ForumScreenLog.filtrou();
      recomecar(!marcadas);
    },
    /** The server's list has become shorter or longer, and its pages have moved. */
    acertarPagina(): void {
      estado.change({page: Math.floor(contar(estado.get()) / POR_PAGINA) + 1});
      // A page on its way was counted by the old list.
      if (estado.get().flBuscando) void buscarPagina();
    },
  };
}

export type Buscas = ReturnType<typeof buscas>;
