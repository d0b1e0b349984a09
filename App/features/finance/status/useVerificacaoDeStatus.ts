import {useEffect, useRef} from 'react';

import {useLatest} from '@/core/hooks/useLatest';
import {usePolling} from '@/core/hooks/usePolling';

export const INTERVALO_DE_STATUS = 5000;

interface Verificacao<Resposta> {
  flVerificando: boolean;
  perguntar: () => Promise<Resposta>;
  /** Called with each answer. Returning true ends the requests. */
  aoResponder: (resposta: Resposta) => boolean;
}

/**
 * Requests the status of a payment or an authorisation every five seconds while the screen is visible, until
 * `aoResponder` gives true. An answer that arrives after that, or after the screen has closed, is ignored.
 */
export function useVerificacaoDeStatus<Resposta>({
  flVerificando,
  perguntar,
  aoResponder,
}: Verificacao<Resposta>): void {
  const take = useLatest();
  const isEmCurso = useRef<() => boolean>(() => false);
  useEffect(() => {
    if (!flVerificando) return undefined;
    isEmCurso.current = take();
    return () => void take();
  }, [flVerificando, take]);

  const verificar = async () => {
    const isAtual = isEmCurso.current;
    const resposta = await perguntar();
    // Ignores all further answers from now on. The requests themselves stop only after the next render, and another
    // answer may arrive before that.
    if (isAtual() && aoResponder(resposta)) take();
  };
  usePolling(() => void verificar(), INTERVALO_DE_STATUS, !flVerificando);
}
