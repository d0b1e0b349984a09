import {useState} from 'react';

import type {LoadAnswer} from '../../../core/hooks/settle';
import {useLoad} from '../../../core/hooks/useLoad';
import {useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';

/** A load whose failure stays in sight while it is tried again: until then nothing is known, not even "0%". */
export function useCargaInsistente<T>(fetcher: () => Promise<LoadAnswer<T>>) {
  const carga = useLoad(fetcher);
  // Unseen: what was known of a requirement stays.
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
    flFalhou: carga.flFalhou || flRecarregando,
    recarregar,
  };
}

export type CargaInsistente = Omit<ReturnType<typeof useCargaInsistente>, 'data'>;
