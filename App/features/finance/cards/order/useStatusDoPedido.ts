import {useEffect, useState} from 'react';

import type {StatusPedidoCartao} from '../../../../api/lyceum/financeiroTypes';
import type {Codigo} from '../../../../api/types';
import {useCountdown} from '../../../../core/dates/useCountdown';
import {dataOf} from '../../../../core/http/dataOf';
import {useGlobalContextService} from '../../../../core/session/GlobalContextProvider';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {INTERVALO_DE_STATUS, useVerificacaoDeStatus} from '../../status/useVerificacaoDeStatus';
import {financeiroPagamentoCartaoLog} from '../form/financeiroPagamentoCartaoLog';
import {isDecidido} from './pedido';

const SEGUNDOS = INTERVALO_DE_STATUS / 1000;

/** Follows an order until it is decided. */
export function useStatusDoPedido(idPedido: Codigo) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {buscarStatusPedido} = useFinanceiroService();
  const [pedido, setPedido] = useState<StatusPedidoCartao>();
  const [flConsultando, setFlConsultando] = useState(false);
  const [segundos, {startCountdown, resetCountdown}] = useCountdown({countStart: SEGUNDOS});
  useEffect(() => startCountdown(), [startCountdown]);
  const flDecidido = isDecidido(pedido);

  useVerificacaoDeStatus({
    flVerificando: !flDecidido,
    perguntar: async () => {
      setPedido(undefined);
      setFlConsultando(true);
      resetCountdown();
      return dataOf(await buscarStatusPedido(cdUsuario, idPedido));
    },
    aoResponder: resposta => {
      setFlConsultando(false);
      setPedido(resposta);
      const flFim = isDecidido(resposta);
      if (flFim) financeiroPagamentoCartaoLog.retornoFinanceiro(JSON.stringify(resposta));
      else startCountdown(SEGUNDOS);
      return flFim;
    },
  });
  return {pedido, flDecidido, flConsultando, segundos};
}
