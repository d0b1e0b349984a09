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
  // One swipe loads one page at most. The list reports its end only once, so the next swipe loads what waits.
  const movimento = useRef({flPaginaPedida: false, flPaginaAguarda: false});
  const ultimaPaginaPedida = useRef(0);

  const {data = NENHUMA, paginaAtual, flPossuiMaisItens, hasFailed, hasFetchMoreFailed} = abas[aba];
  const conversas = useMemo(
    () => filtrarConversas(data, {dsFiltro, flSomenteNaoLidas}),
    [data, dsFiltro, flSomenteNaoLidas],
  );

  /** Forgets the swipes: if the first page doesn't fill the screen, the second one can load without any. */
  const carregarDoInicio = (pedido: {aba: MensageriaAba; flSomenteNaoLidas: boolean}) => {
    movimento.current = {flPaginaPedida: false, flPaginaAguarda: false};
    ultimaPaginaPedida.current = 0;
    return carregar(pedido);
  };
  const recarregarLista = () => carregarDoInicio({aba, flSomenteNaoLidas});
  const carregarPrimeira = useEffectEvent(recarregarLista);
  useEffect(() => void carregarPrimeira(), []);
  useReloadAfterSave({
    fetch: recarregarLista,
    // The request for the last page brings all earlier rows. It replaces a running load, whose spinner stays.
    refresh: () =>
      carregar({aba, flSomenteNaoLidas, pagina: ultimaPaginaPedida.current, isUnseen: !flFetching}),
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
    // If the first page has failed, the list shows a button that loads it again.
    if (flFetching || !flPossuiMaisItens || (hasFailed && !data.length)) return;
    // After a failed page only the button that loads it again calls this.
    if (movimento.current.flPaginaPedida && !hasFetchMoreFailed) {
      movimento.current.flPaginaAguarda = true;
      return;
    }
    movimento.current = {flPaginaPedida: true, flPaginaAguarda: false};
    ultimaPaginaPedida.current = paginaAtual + 1;
    await carregar({aba, flSomenteNaoLidas, pagina: ultimaPaginaPedida.current});
  };

  const carga: LoadState<readonly Conversa[]> = {
    data: conversas,
    // Until the first answer arrives, so that the list isn't described as empty.
    flFetching: flFetching || (!abas[aba].data && !hasFailed),
    hasFailed: false,
    fetch: recarregarLista,
    fetchMore: carregarProxima,
    hasFetchMoreFailed,
  };

  return {
    aba,
    carga,
    /** Rows from an earlier load stay, without an error message. */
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
