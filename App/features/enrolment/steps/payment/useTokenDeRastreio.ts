import {useEffect, useEffectEvent, useRef} from 'react';

import {dataOf} from '../../../../core/http/dataOf';
import {useCaptacaoService} from '../../public/useCaptacaoService';

/**
 * The token under which the chosen way to pay is noted. It is asked for when the step is drawn; whoever needs it waits
 * for it, and asks once more after a failure.
 */
export function useTokenDeRastreio(): () => Promise<string | undefined> {
  const {gerarToken} = useCaptacaoService();
  const pedido = useRef<Promise<string | undefined>>(undefined);
  const pedir = () => (pedido.current = gerarToken().then(resposta => dataOf(resposta)?.cdToken));
  const aoAbrir = useEffectEvent(() => void pedir());
  useEffect(() => aoAbrir(), []);
  return async () => (await pedido.current) || pedir();
}
