import {useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';

import type {Conversa} from '../../../../api/main/atendimentoTypes';
import {useReloadAfterSave} from '../../../../core/hooks/useReloadAfterSave';
import {navigate} from '../../../../core/navigation/navigate';
import type {SharedMestreDetalheHandle} from '../../../../shared/lists/SharedMestreDetalheComponent';
import type {Carga} from '../../../../shared/screens/Carga';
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
  // One page for each scroll movement. The list tells of its end only once, so that a further page waits for the next.
  const movimento = useRef({flPaginaPedida: false, flPaginaAguarda: false});
  /** The last one asked for, which may still be on its way. */
  const ultimaPagina = useRef(0);

  const {data = NENHUMA, paginaAtual, flPossuiMaisItens, flFalhou, flFalhouMais} = abas[aba];
  const conversas = useMemo(
    () => filtrarConversas(data, {dsFiltro, flSomenteNaoLidas}),
    [data, dsFiltro, flSomenteNaoLidas],
  );

  /** The first page. Where it fits the screen, its end is in sight without a movement. */
  const carregarDoInicio = (pedido: {aba: MensageriaAba; flSomenteNaoLidas: boolean}) => {
    movimento.current = {flPaginaPedida: false, flPaginaAguarda: false};
    ultimaPagina.current = 0;
    return carregar(pedido);
  };
  const recarregarLista = () => carregarDoInicio({aba, flSomenteNaoLidas});
  const carregarPrimeira = useEffectEvent(recarregarLista);
  useEffect(() => void carregarPrimeira(), []);
  // A closed conversation has moved to another tab.
  useReloadAfterSave({
    fetch: recarregarLista,
    // All rows that show; in the place of a load that still runs it is seen.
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
    // A first page that failed has a button of its own.
    if (flFetching || !flPossuiMaisItens || (flFalhou && !data.length)) return;
    // After a failure only the student's own tap asks again.
    if (movimento.current.flPaginaPedida && !flFalhouMais) {
      movimento.current.flPaginaAguarda = true;
      return;
    }
    movimento.current = {flPaginaPedida: true, flPaginaAguarda: false};
    ultimaPagina.current = paginaAtual + 1;
    await carregar({aba, flSomenteNaoLidas, pagina: ultimaPagina.current});
  };

  const carga: Carga<readonly Conversa[]> = {
    data: conversas,
    // Before the first answer there is nothing to call empty.
    flFetching: flFetching || (!abas[aba].data && !flFalhou),
    flFalhou: false,
    fetch: recarregarLista,
    fetchMais: carregarProxima,
    flFalhouMais,
  };

  return {
    aba,
    carga,
    /** Rows that were there before stay, without a word. */
    flFalhou: flFalhou && !data.length,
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
