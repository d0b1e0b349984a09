import {useState} from 'react';

import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';

/**
 * Loads data like `useLoad`, but keeps showing a failure while the data is loaded again. Otherwise the student would
 * read "0%" during that time, although nothing is known yet.
 */
export function useCargaInsistente<T>(fetcher: () => Promise<LoadAnswer<T>>) {
  const carga = useLoad(fetcher);
  // After a save elsewhere in the app, the data is loaded again in the background, so that the figures stay visible
  // meanwhile.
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
