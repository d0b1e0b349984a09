/*
 * Requests a tracking token as soon as the step opens, so it is usually ready when the applicant
 * pays.
 */
import {useEffect, useEffectEvent, useRef} from 'react';

import {dataOf} from '@/core/http/dataOf';
import {useCaptacaoService} from '../../public/useCaptacaoService';

export function useTokenDeRastreio(): () => Promise<string | undefined> {
  const {gerarToken} = useCaptacaoService();
  const pedido = useRef<Promise<string | undefined>>(undefined);
  // The promise is stored, not its result, so a payment during the request waits for it instead of
  // starting a second one.
  const pedir = () => (pedido.current = gerarToken().then(resposta => dataOf(resposta)?.cdToken));
  const aoAbrir = useEffectEvent(() => void pedir());
  useEffect(() => aoAbrir(), []);
  // An answer without a token leads to a new request, which replaces the stored one.
  return async () => (await pedido.current) || pedir();
}
