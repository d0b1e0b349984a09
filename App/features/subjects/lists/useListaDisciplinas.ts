import {useCallback, useEffect, useRef, useState} from 'react';

import {useSharedRequest} from '../../../core/hooks/SharedRequests';
import {useLatest} from '../../../core/hooks/useLatest';
import type {ApiResponse} from '../../../core/http/types';

interface Lista<T> {
  /** Absent until the first good answer; a failed load leaves it as it was. */
  dados?: T[];
  erro?: string;
  /** The load that the component started when it was first drawn still runs. */
  flBuscando?: boolean;
}

/** One list of subjects. The blocks of one screen share its first request. */
export function useListaDisciplinas<T>(request: () => Promise<ApiResponse<T[]>>, flBuscarAoMontar: boolean) {
  const [lista, setLista] = useState<Lista<T>>(() => (flBuscarAoMontar ? {flBuscando: true} : {}));
  const pedir = useSharedRequest(request);
  const take = useLatest();

  const ler = useCallback(() => {
    const isLatest = take();
    return pedir().then(({ok, data, originalError}) => {
      if (!isLatest()) return;
      setLista(antes => ({
        ...antes,
        ...(ok ? {dados: data ?? []} : {erro: originalError?.message}),
        flBuscando: antes.flBuscando && false,
      }));
    });
  }, [pedir, take]);

  const emCurso = useRef<Promise<void>>(undefined);
  const buscar = useCallback(() => (emCurso.current = ler()), [ler]);
  /** The answer of a load that still runs mustn't be dropped for one that may never come. */
  const reler = useCallback(async () => {
    await emCurso.current;
    await ler();
  }, [ler]);

  useEffect(() => {
    if (flBuscarAoMontar) buscar();
  }, [buscar, flBuscarAoMontar]);

  return {...lista, buscar, reler};
}
