import {useLayoutEffect, useRef} from 'react';

import {settle, type LoadAnswer} from '../../../core/hooks/settle';
import {useLatest} from '../../../core/hooks/useLatest';

interface Leitura<T> {
  pedir: () => Promise<LoadAnswer<T>>;
  aplicar: (data: T | undefined) => void;
  marcar: (flFalhou: boolean) => void;
  /** Whether the applicant is busy with what this answer would change: then an unseen read leaves it as it is. */
  isEmUso?: (data: T | undefined) => boolean;
}

/**
 * One of several reads that run side by side. Only the latest answer of each counts, and only while `isAtual`; the
 * promise never rejects. An unseen read tells of no failure, only that one is over.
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
