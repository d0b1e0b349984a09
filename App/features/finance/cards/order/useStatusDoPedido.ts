/*
 * Follows the status of one card order until it is decided, with a countdown in seconds to the
 * next question. `useVerificacaoDeStatus` gets two functions: `perguntar` clears the old answer
 * and asks, `aoResponder` stores the new one. An undecided answer starts the countdown anew, while
 * a decided one is logged and ends the waiting.
 */
import {useEffect, useState} from 'react';

import type {StatusPedidoCartao} from '@/api/lyceum/financeiroTypes';
import {useCountdown} from '@/core/dates/useCountdown';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {dataOf} from '@/core/http/dataOf';
import type {RouteParams} from '@/core/navigation/routeTypes';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {pagamentoNoAparelho} from '../../public/pagamentoNoAparelho';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {INTERVALO_DE_STATUS, useVerificacaoDeStatus} from '../../status/useVerificacaoDeStatus';
import {financeiroPagamentoCartaoLog} from '../form/financeiroPagamentoCartaoLog';
import {aspectoDoPedido, isDecidido} from './pedido';

/**
 * The interval is in milliseconds, the countdown in seconds: 5000 would give 5.
 */
const SEGUNDOS = INTERVALO_DE_STATUS / 1000;

type Pedido = RouteParams<'FinanceiroPagamentoCartaoVerificacaoStatusScreen'>;

export function useStatusDoPedido({idPedidoPgtoGerado: idPedido, boleto}: Pedido) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {buscarStatusPedido} = useFinanceiroService();
  const [pedido, setPedido] = useState<StatusPedidoCartao>();
  const [flConsultando, setFlConsultando] = useState(false);
  const [segundos, {startCountdown, resetCountdown}] = useCountdown({countStart: SEGUNDOS});
  useEffect(() => startCountdown(), [startCountdown]);
  const flDecidido = isDecidido(pedido);
  const esquecer = async () => (await pagamentoNoAparelho({boleto})).esquecer();

  useVerificacaoDeStatus({
    flVerificando: !flDecidido,
    perguntar: async () => {
      // Without an order `flDecidido` is false, so a new question can't show the look of an
      // earlier answer.
      setPedido(undefined);
      setFlConsultando(true);
      resetCountdown();
      return dataOf(await buscarStatusPedido(cdUsuario, idPedido));
    },
    aoResponder: resposta => {
      setFlConsultando(false);
      setPedido(resposta);
      const flFim = isDecidido(resposta);
      if (flFim) {
        financeiroPagamentoCartaoLog.retornoFinanceiro(JSON.stringify(resposta));
        // A failed payment may be made again, so its note on the phone goes; every other decided
        // status is announced as a save.
        if (aspectoDoPedido(resposta) === 'falhou') void esquecer();
        else announceSave();
      } else startCountdown(SEGUNDOS);
      return flFim;
    },
  });
  return {pedido, flDecidido, flConsultando, segundos};
}
