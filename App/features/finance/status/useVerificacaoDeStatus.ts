import {useEffect, useRef} from 'react';

import {useLatest} from '../../../core/hooks/useLatest';
import {usePolling} from '../../../core/hooks/usePolling';

export const INTERVALO_DE_STATUS = 5000;

interface Verificacao<Resposta> {
  flVerificando: boolean;
  perguntar: () => Promise<Resposta>;
  /** True ends the checks. */
  aoResponder: (resposta: Resposta) => boolean;
}

/**
 * Asks how a payment or an authorisation stands, in a fixed rhythm and only while the student looks on, until an answer
 * ends it. Slow answers may overtake each other; one that comes after the end, or after the screen has gone, is dropped.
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
    // The end holds from this answer on, not only from the next drawing.
    if (isAtual() && aoResponder(resposta)) take();
  };
  usePolling(() => void verificar(), INTERVALO_DE_STATUS, !flVerificando);
}
