import {useLayoutEffect, useRef} from 'react';

import {type LoadAnswer, settle} from '../../../core/hooks/settle';
import {useLatest} from '../../../core/hooks/useLatest';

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
 * Runs one of several requests that are sent side by side. Only the latest answer counts, and only while `isAtual`
 * gives true. The returned promise never rejects. A request in the background doesn't report a failure, but its
 * success ends an earlier one.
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
