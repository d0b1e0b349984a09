import {useLayoutEffect, useRef} from 'react';

import {type LoadAnswer, settle} from '@/core/basics/settle';
import {useLatest} from '@/core/hooks/useLatest';

interface Leitura<T> {
  pedir: () => Promise<LoadAnswer<T>>;
  aplicar: (data: T | undefined) => void;
  marcar: (hasFailed: boolean) => void;
  /** Whether the answer would change what the applicant is working on. */
  isEmUso?: (data: T | undefined) => boolean;
}

/** `isUnseen` loads in the background, where a failure must not replace the steps by an error. */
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
