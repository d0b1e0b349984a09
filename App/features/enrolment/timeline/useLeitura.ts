import {useCallback, useLayoutEffect, useRef} from 'react';

import {settle, type LoadAnswer} from '../../../core/hooks/settle';
import {useLatest} from '../../../core/hooks/useLatest';

interface Leitura<T> {
  pedir: () => Promise<LoadAnswer<T>>;
  aplicar: (data: T | undefined) => void;
  aoFalhar: () => void;
}

/** One of several reads that run side by side. Only the latest answer of each counts; the promise never rejects. */
export function useLeitura<T>(leitura: Leitura<T>): () => Promise<void> {
  const take = useLatest();
  const atual = useRef(leitura);
  useLayoutEffect(() => {
    atual.current = leitura;
  });
  return useCallback(async () => {
    const isLatest = take();
    const resposta = await settle(atual.current.pedir);
    if (!isLatest()) return;
    if (resposta.ok) atual.current.aplicar(resposta.data);
    else atual.current.aoFalhar();
  }, [take]);
}
