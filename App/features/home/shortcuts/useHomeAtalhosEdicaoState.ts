import {useMemo, useState} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {type AtalhosHome, guardarOrdem, lerOrdem, menusPadrao, mover} from './atalhos';

export interface EdicaoAtalhos {
  cdUsuario: string;
  /** Used if the stored order can't be read now. */
  ordemAnterior: AtalhosHome | undefined;
  catalogo: AtalhosHome;
  isCatalogComplete: boolean;
}

export function useHomeAtalhosEdicaoState({
  cdUsuario,
  ordemAnterior,
  catalogo,
  isCatalogComplete,
}: EdicaoAtalhos) {
  const {data, flFetching} = useLoad(() => lerOrdem(cdUsuario));
  const [editada, setEditada] = useState<AtalhosHome>();

  const ordem = editada ?? data?.ordem ?? ordemAnterior;
  // Each new list would end the drag that is going on.
  const padrao = useMemo(() => menusPadrao(catalogo), [catalogo]);
  const atalhos = ordem?.length ? ordem : padrao;

  return {
    atalhos,
    flFetching,
    onMover: (de: number, para: number) => {
      const nova = mover(atalhos, de, para);
      setEditada(nova);
      guardarOrdem(cdUsuario, nova);
    },
    onRestaurarPadraoPress: () => {
      setEditada([]);
      // An empty order makes the home screen store the default one as soon as all entries have loaded.
      guardarOrdem(cdUsuario, isCatalogComplete ? padrao : []);
    },
  };
}
