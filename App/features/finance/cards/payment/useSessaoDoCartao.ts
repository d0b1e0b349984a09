import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {aguardarRotasLormi} from '@/api/kestraboni/rotasLormi';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnReturn} from '@/core/hooks/useOnReturn';
import {useSend} from '@/core/hooks/useSend';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {type OpcoesDoPagamento, pedidoDeSessao, sessaoAberta, type TituloDoCartao} from '../checkout/sessao';

export interface ParametrosDaSessao extends OpcoesDoPagamento {
  /** When its slip number (`boleto`) changes, a new payment begins. */
  obj?: TituloDoCartao;
  onSemSessao?: () => void;
}

/** The provider ends a session after an hour, and would then refuse the card. */
const VALIDADE_MS = 50 * 60 * 1000;

export function useSessaoDoCartao(
  {obj, numberOfParcels, onSemSessao, ...opcoes}: ParametrosDaSessao,
  isEmUso: () => boolean,
) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {getSessaoAdyenKestraboni} = useFinanceiroService();
  const abertaEm = useRef(0);
  const {
    data: sessao,
    flFetching,
    hasFailed,
    fetch,
    refresh,
  } = useLoad(
    async () => {
      if (!obj || !numberOfParcels) return {ok: true};
      // Without the number of a charge, the card would be charged but the charge would stay open.
      if (!obj.boleto && !opcoes.titles?.length) return {ok: false};
      // Until then the phone may lack the access token that the next request needs.
      await aguardarRotasLormi();
      const nova = sessaoAberta(
        await getSessaoAdyenKestraboni(pedidoDeSessao(obj, {...opcoes, numberOfParcels}, cdUsuario)),
      );
      // After a failure the next return to the app must renew the old session.
      if (nova.ok) abertaEm.current = Date.now();
      return nova;
    },
    {key: `${String(obj?.boleto)} ${Boolean(numberOfParcels)}`},
  );

  const [sessaoRecusada, setSessaoRecusada] = useState<string>();
  const flSemSessao = hasFailed || (sessao !== undefined && sessao.sessionId === sessaoRecusada);
  const contarFalta = useEffectEvent(() => onSemSessao?.());
  useEffect(() => {
    if (flSemSessao) contarFalta();
  }, [flSemSessao]);

  const {send: renovar, flEnviando: flRenovando} = useSend(refresh);
  useOnReturn(() => {
    if (sessao && !isEmUso() && Date.now() > abertaEm.current + VALIDADE_MS) void renovar();
  });

  return {
    sessao,
    flSemSessao,
    flPronta: !flFetching && !flRenovando,
    abrirOutra: fetch,
    recusar: () => setSessaoRecusada(sessao?.sessionId),
  };
}
