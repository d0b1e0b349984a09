import {useMemo, useState} from 'react';

import {useLoad} from '../../../core/hooks/useLoad';
import {type AtalhosHome, guardarOrdem, lerOrdem, menusPadrao, mover} from './atalhos';

export interface EdicaoAtalhos {
  cdUsuario: string;
  /** As the home screen has read it: stands in when the stored one can't be read. */
  ordemAnterior: AtalhosHome | undefined;
  catalogo: AtalhosHome;
  flCatalogoCompleto: boolean;
}

/** The order as it is being edited. Every change is stored at once. */
export function useHomeAtalhosEdicaoState({
  cdUsuario,
  ordemAnterior,
  catalogo,
  flCatalogoCompleto,
}: EdicaoAtalhos) {
  const {data, flFetching} = useLoad(() => lerOrdem(cdUsuario));
  const [editada, setEditada] = useState<AtalhosHome>();

  const ordem = editada ?? data?.ordem ?? ordemAnterior;
  // The list ends a drag when it gets new entries: it must not get any while nothing has changed.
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
      // An empty order counts as none: the home screen stores the default one once the catalogue is complete.
      guardarOrdem(cdUsuario, flCatalogoCompleto ? padrao : []);
    },
  };
}
