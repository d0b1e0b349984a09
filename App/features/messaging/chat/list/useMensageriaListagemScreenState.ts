import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';

import type {Conversa} from '@/api/main/atendimentoTypes';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {navigate} from '@/core/navigation/navigate';
import type {SharedMestreDetalheHandle} from '@/shared/lists/SharedMestreDetalheComponent';
import type {LoadState} from '@/shared/screens/LoadState';
import {filtrarConversas} from './conversas';
import type {MensageriaAba} from './mensageriaAbas';
import {usePaginasDasAbas} from './usePaginasDasAbas';

const NENHUMA: readonly Conversa[] = [];

export function useMensageriaListagemScreenState() {
  const {abas, flFetching, carregar, esvaziar} = usePaginasDasAbas();
  const [aba, setAba] = useState<MensageriaAba>('ATIVA');
  const [dsFiltro, setDsFiltro] = useState('');
  const [flSomenteNaoLidas, setFlSomenteNaoLidas] = useState(false);
  const mestreDetalheRef = useRef<SharedMestreDetalheHandle>(null);
  // Each swipe loads at most one page of conversations, so that one long swipe doesn't load page after page. If the
  // student reaches the end of the list again during the same swipe, this is remembered here, and the next page loads
  // at the next swipe. The list itself wouldn't report that end a second time.
  const movimento = useRef({flPaginaPedida: false, flPaginaAguarda: false});
  /** The number of the page that was requested last. It may still be loading. */
  const ultimaPagina = useRef(0);

  const {data = NENHUMA, paginaAtual, flPossuiMaisItens, hasFailed, hasFetchMoreFailed} = abas[aba];
  const conversas = useMemo(
    () => filtrarConversas(data, {dsFiltro, flSomenteNaoLidas}),
    [data, dsFiltro, flSomenteNaoLidas],
  );

  /**
   * Loads the first page of conversations and forgets which pages earlier swipes have asked for. If the first page
   * doesn't fill the screen, the second page can then load without a swipe.
   */
  const carregarDoInicio = (pedido: {aba: MensageriaAba; flSomenteNaoLidas: boolean}) => {
    movimento.current = {flPaginaPedida: false, flPaginaAguarda: false};
    ultimaPagina.current = 0;
    return carregar(pedido);
  };
  const recarregarLista = () => carregarDoInicio({aba, flSomenteNaoLidas});
  const carregarPrimeira = useEffectEvent(recarregarLista);
  useEffect(() => void carregarPrimeira(), []);
  // Loads the list again after the student has changed something. For example, a conversation that they have closed
  // moves to another tab.
  useReloadAfterSave({
    fetch: recarregarLista,
    // Loads the conversations again without a spinner. The request for the last page also brings the rows of all
    // earlier pages. If another load is still running, this one replaces it, and the spinner stays until the rows
    // arrive.
    refresh: () => carregar({aba, flSomenteNaoLidas, pagina: ultimaPagina.current, isUnseen: !flFetching}),
  });

  const toggleNaoLidas = (flLigar = !flSomenteNaoLidas) => {
    setFlSomenteNaoLidas(flLigar);
    esvaziar(aba);
    void carregarDoInicio({aba, flSomenteNaoLidas: flLigar});
  };

  const toggleFiltro = (escolhida: MensageriaAba) => {
    setDsFiltro('');
    if (escolhida === aba) {
      if (flSomenteNaoLidas) toggleNaoLidas(false);
      return;
    }
    setFlSomenteNaoLidas(false);
    setAba(escolhida);
    void carregarDoInicio({aba: escolhida, flSomenteNaoLidas: false});
  };

  const limparErecarregarLista = async () => {
    setDsFiltro('');
    if (flSomenteNaoLidas) toggleNaoLidas(false);
    else await recarregarLista();
  };

  const carregarProxima = async () => {
    // Does nothing if the first page has failed to load, because the list then shows a button that loads it again.
    if (flFetching || !flPossuiMaisItens || (hasFailed && !data.length)) return;
    // After a page has failed to load, this function is only called when the student taps "try again". The page must
    // then load at once.
    if (movimento.current.flPaginaPedida && !hasFetchMoreFailed) {
      movimento.current.flPaginaAguarda = true;
      return;
    }
    movimento.current = {flPaginaPedida: true, flPaginaAguarda: false};
    ultimaPagina.current = paginaAtual + 1;
    await carregar({aba, flSomenteNaoLidas, pagina: ultimaPagina.current});
  };

  const carga: LoadState<readonly Conversa[]> = {
    data: conversas,
    // Until the first answer arrives the list counts as loading, so that it isn't described as empty.
    flFetching: flFetching || (!abas[aba].data && !hasFailed),
    hasFailed: false,
    fetch: recarregarLista,
    fetchMore: carregarProxima,
    hasFetchMoreFailed,
  };

  return {
    aba,
    carga,
    /**
     * Whether loading has failed and there are no rows to show. Rows from an earlier load stay, without an error
     * message.
     */
    hasFailed: hasFailed && !data.length,
    dsFiltro,
    flSomenteNaoLidas,
    mestreDetalheRef,
    toggleFiltro,
    toggleNaoLidas: () => toggleNaoLidas(),
    limparErecarregarLista,
    onChangeFiltroTexto: setDsFiltro,
    onMovimentoDaLista: () => {
      movimento.current.flPaginaPedida = false;
      if (movimento.current.flPaginaAguarda) void carregarProxima();
    },
    onMensagemClick: (mensagem: Conversa) => navigate('ChatScreen', {mensagem}),
    onIniciarConversaPress: () => mestreDetalheRef.current?.exibirDetalhe(),
    onVoltar: () => mestreDetalheRef.current?.exibirMestre(),
  };
}
