import {useState} from 'react';

import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';

/** `hasFailed` stays true during a retry, so that the message stays and its button shows the loading. */
export function useCargaInsistente<T>(fetcher: () => Promise<LoadAnswer<T>>) {
  const carga = useLoad(fetcher);
  // In the background, so that the figures stay visible meanwhile.
  useReloadAfterSave({fetch: carga.refresh, refresh: carga.refresh});
  const [flRecarregando, setFlRecarregando] = useState(false);
  const recarregar = async () => {
    setFlRecarregando(true);
    await carga.fetch();
    setFlRecarregando(false);
  };
  return {
    data: carga.data,
    flFetching: carga.flFetching,
    hasFailed: carga.hasFailed || flRecarregando,
    recarregar,
  };
}

export type CargaInsistente = Omit<ReturnType<typeof useCargaInsistente>, 'data'>;
