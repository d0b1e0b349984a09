import {useMemo, useState} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {type AtalhosHome, guardarOrdem, lerOrdem, menusPadrao, mover} from './atalhos';

export interface EdicaoAtalhos {
  cdUsuario: string;
  /** The order that the home screen has read. It is used if the stored order can't be read now. */
  ordemAnterior: AtalhosHome | undefined;
  catalogo: AtalhosHome;
  isCatalogComplete: boolean;
}

/** Gives the order of the shortcuts while the student is changing it. Each change is stored at once. */
export function useHomeAtalhosEdicaoState({
  cdUsuario,
  ordemAnterior,
  catalogo,
  isCatalogComplete,
}: EdicaoAtalhos) {
  const {data, flFetching} = useLoad(() => lerOrdem(cdUsuario));
  const [editada, setEditada] = useState<AtalhosHome>();

  const ordem = editada ?? data?.ordem ?? ordemAnterior;
  // `useMemo` keeps the same list until the catalogue changes, because each new list ends the drag that is going on.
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
      // Stores the default order. If some menu entries haven't been loaded yet, stores an empty order instead. The
      // home screen takes that for "no order" and stores the default order as soon as all entries are loaded.
      guardarOrdem(cdUsuario, isCatalogComplete ? padrao : []);
    },
  };
}
