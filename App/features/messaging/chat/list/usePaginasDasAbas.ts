/*
 * Keeps the loaded rows and paging state of each tab and requests them from the server. `carregar`
 * takes a ticket for its tab, and only the newest ticket may write the answer. One counter covers
 * the running loads of all tabs, so that overlapping loads keep the spinner until the last one
 * ends.
 */
import {useState} from 'react';

import type {Conversa} from '@/api/main/atendimentoTypes';
import {useLatest} from '@/core/hooks/useLatest';
import type {MensageriaAba} from './mensageriaAbas';
import {useMensageriaService} from './useMensageriaService';

const ITENS_POR_PAGINA = 7;

interface EstadoAba {
  /** Undefined while nothing has been loaded. */
  data?: readonly Conversa[];
  paginaAtual: number;
  flPossuiMaisItens: boolean;
  hasFailed: boolean;
  hasFetchMoreFailed: boolean;
}

const NOVA: EstadoAba = {
  paginaAtual: 0,
  flPossuiMaisItens: true,
  hasFailed: false,
  hasFetchMoreFailed: false,
};

interface Pedido {
  aba: MensageriaAba;
  flSomenteNaoLidas: boolean;
  pagina?: number;
  /** Shows neither a spinner nor an error. */
  isUnseen?: boolean;
}

/** The request for a page always brings the rows of all earlier pages, too. */
export function usePaginasDasAbas() {
  const {listarMensagens} = useMensageriaService();
  const [abas, setAbas] = useState({ATIVA: NOVA, AVISO: NOVA, HISTORICO: NOVA});
  const [qtEmCurso, setQtEmCurso] = useState(0);
  // Separate tickets let a load in one tab finish although another tab has started its own.
  const tickets = {ATIVA: useLatest(), AVISO: useLatest(), HISTORICO: useLatest()};

  const mudar = (aba: MensageriaAba, mudanca: Partial<EstadoAba>) =>
    setAbas(antes => ({...antes, [aba]: {...antes[aba], ...mudanca}}));

  async function carregar({aba, flSomenteNaoLidas, pagina = 0, isUnseen = false}: Pedido): Promise<void> {
    const isLatest = tickets[aba]();
    // The number of rows from index 0, not a starting point: page 0 asks for 7, page 2 for 21.
    const pageOffset = ITENS_POR_PAGINA * (pagina + 1);
    if (!isUnseen) setQtEmCurso(quantidade => quantidade + 1);
    const resposta = await listarMensagens({
      ...(flSomenteNaoLidas && {notReadOnly: true}),
      mediador: false,
      startIndex: 0,
      pageOffset,
      aba,
      novasPrimeiro: true,
    });
    // Has to come before the returns below, or a replaced load would leave the spinner running.
    if (!isUnseen) setQtEmCurso(quantidade => quantidade - 1);
    if (!isLatest() || (isUnseen && !resposta.ok)) return;
    if (!resposta.ok) return mudar(aba, {hasFailed: pagina === 0, hasFetchMoreFailed: pagina > 0});
    const data = resposta.data ?? [];
    // A full answer suggests more rows: 14 of 14 allows another page, 13 of 14 ends the list.
    mudar(aba, {...NOVA, data, paginaAtual: pagina, flPossuiMaisItens: data.length >= pageOffset});
  }

  return {
    abas,
    flFetching: qtEmCurso > 0,
    carregar,
    // `NOVA` has no `data` key, so without the explicit `undefined` the merge would keep the old
    // rows.
    esvaziar: (aba: MensageriaAba) => mudar(aba, {...NOVA, data: undefined}),
  };
}
