/*
 * Asks for a status at a fixed interval while `flVerificando` is true and passes the answers to
 * `aoResponder`.
 */
import {useEffect, useRef} from 'react';

import {useLatest} from '@/core/hooks/useLatest';
import {usePolling} from '@/core/hooks/usePolling';

export const INTERVALO_DE_STATUS = 5000;

interface Verificacao<Resposta> {
  flVerificando: boolean;
  perguntar: () => Promise<Resposta>;
  /** Returning true ends the requests. */
  aoResponder: (resposta: Resposta) => boolean;
}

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
    // Read before the request, so that an answer is judged by the run that asked for it. Read
    // after the `await`, it could be the check of a newer run and let an old answer through.
    const isAtual = isEmCurso.current;
    const resposta = await perguntar();
    // Another answer may arrive before the next render stops the requests.
    if (isAtual() && aoResponder(resposta)) take();
  };
  usePolling(() => void verificar(), INTERVALO_DE_STATUS, !flVerificando);
}
