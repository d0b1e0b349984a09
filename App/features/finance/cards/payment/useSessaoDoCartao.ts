import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {aguardarRotasLormi} from '@/api/kestraboni/rotasLormi';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnReturn} from '@/core/hooks/useOnReturn';
import {useSend} from '@/core/hooks/useSend';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import {type OpcoesDoPagamento, pedidoDeSessao, sessaoAberta, type TituloDoCartao} from '../checkout/sessao';

export interface ParametrosDaSessao extends OpcoesDoPagamento {
  /** The charge to pay. If its slip number (`boleto`) changes, a new payment begins. */
  obj?: TituloDoCartao;
  /** Called if no session can be opened with the payment provider, so that the student can't pay by card now. */
  onSemSessao?: () => void;
}

/**
 * If the session with the payment provider is older than this when the student returns to the app, a new one is
 * requested. The provider ends a session after an hour, and a card entered after that would be refused.
 */
const VALIDADE_MS = 50 * 60 * 1000;

/**
 * Opens a session with the payment provider, which is needed to pay a charge by card. A session that has become too
 * old is replaced with a new one. It isn't replaced while `isEmUso` gives true: the card form is then open, or the
 * charge may already be paid.
 */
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
      // Without the number of a charge the university couldn't tell what the student has paid. The card would be
      // charged, but the charge would stay open.
      if (!obj.boleto && !opcoes.titles?.length) return {ok: false};
      // Waits until the phone has the access token that the next request needs.
      await aguardarRotasLormi();
      const nova = sessaoAberta(
        await getSessaoAdyenKestraboni(pedidoDeSessao(obj, {...opcoes, numberOfParcels}, cdUsuario)),
      );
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
    /** Whether the session can be used. False while a new session is being requested. */
    flPronta: !flFetching && !flRenovando,
    abrirOutra: fetch,
    /** Call this if the payment provider doesn't accept the session. */
    recusar: () => setSessaoRecusada(sessao?.sessionId),
  };
}
