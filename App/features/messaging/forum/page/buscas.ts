import {
  requestForumDiscussoes,
  requestForumDiscussoesMarcadas,
  requestForumMinhasParticipacoes,
} from '@/store/requests';
import {ForumScreenLog} from '../ForumScreenLog';
import {lerPosts, type Post} from '../posts/listasDePosts';
import type {EstadoDoTopico, TopicoAberto} from './TopicoAberto';

const POR_PAGINA = 3;

/** Without replies that were just unpinned: they stay on the screen, but the server no longer counts them. */
const contar = ({respostas, marcadas}: EstadoDoTopico): number =>
  marcadas ? respostas.filter(({idRespostaMarcado}) => idRespostaMarcado).length : respostas.length;

const semOs = (conhecidos: readonly Post[]) => {
  const ids = new Set(conhecidos.map(({id}) => id));
  return ({id}: Post) => !ids.has(id);
};

export function buscas({topico, cdShortname, estado, alertar}: TopicoAberto) {
  let ultimoPedido = 0;

  async function buscarPagina(): Promise<void> {
    const pedido = ++ultimoPedido;
    const {marcadas, page} = estado.get();
    const consulta = {idTopico: topico.id, page, offSet: POR_PAGINA};
    estado.change({flBuscando: true, hasFailed: false});
    const resultado = await (marcadas
      ? requestForumDiscussoesMarcadas(consulta)
      : requestForumDiscussoes({...consulta, cdShortname}));
    if (pedido !== ultimoPedido) return;
    if (resultado.outcome !== 'ok') {
      estado.change({flBuscando: false, hasFailed: true});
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
    // The list may lack posts that the student has written while it was loading.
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
    abrir(): void {
      ForumScreenLog.acessoTela(topico.id);
      void buscarPagina();
      void buscarParticipacoes();
    },
    verMais(): void {
      const {totalRegisters} = estado.get();
      if (!totalRegisters || totalRegisters !== contar(estado.get())) void buscarPagina();
    },
    reload(): void {
      recomecar(estado.get().marcadas);
      if (!estado.get().temParticipacoes) void buscarParticipacoes();
    },
    /** Unlike `reload`, loads the student's own posts even if they are there. */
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
    /** Call this when the server's list has become longer or shorter, which shifts its pages. */
    acertarPagina(): void {
      estado.change({page: Math.floor(contar(estado.get()) / POR_PAGINA) + 1});
      // The page that is being loaded was requested with its old number, and could skip a reply.
      if (estado.get().flBuscando) void buscarPagina();
    },
  };
}

export type Buscas = ReturnType<typeof buscas>;
