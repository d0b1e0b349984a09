import {useLayoutEffect, useRef} from 'react';

import {type LoadAnswer, settle} from '@/core/basics/settle';
import {useLatest} from '@/core/hooks/useLatest';

interface Leitura<T> {
  pedir: () => Promise<LoadAnswer<T>>;
  aplicar: (data: T | undefined) => void;
  marcar: (hasFailed: boolean) => void;
  /**
   * Whether the applicant is working on something that this answer would change. An answer loaded in the background
   * is then ignored.
   */
  isEmUso?: (data: T | undefined) => boolean;
}

/**
 * Gives a function that sends a request (`pedir`) and applies its answer.
 *
 * 1. If the function is called again before the answer arrives, only the latest answer counts. An answer is also
 *    ignored if `isAtual` gives false by then.
 * 2. With `isUnseen` the request runs in the background: its success is reported to `marcar`, its failure isn't.
 * 3. The function's promise never rejects.
 */
export function useLeitura<T>(leitura: Leitura<T>) {
  const take = useLatest();
  const atual = useRef(leitura);
  useLayoutEffect(() => {
    atual.current = leitura;
  });
  return async (isAtual = () => true, isUnseen = false): Promise<void> => {
    const isLatest = take();
    const resposta = await settle(atual.current.pedir);
    if (!isLatest() || !isAtual()) return;
    if (isUnseen && resposta.ok && atual.current.isEmUso?.(resposta.data)) return;
    if (resposta.ok) atual.current.aplicar(resposta.data);
    if (resposta.ok || !isUnseen) atual.current.marcar(!resposta.ok);
  };
}
