import {useEffect, useMemo, useState} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useMenuService} from '@/navigation/menu/useMenuService';
import {guardarOrdem, lerOrdem, ordenarAtalhos} from './atalhos';

const ids = (menus: readonly {id: string}[]) => menus.map(({id}) => id).join();

export function useHomeAtalhosComponentState() {
  const {cdUsuario = ''} = useGlobalContextService();
  // The account for which this screen was opened. A student has a separate account for each course. When the student
  // changes to another course, the context already contains the other account while this screen is still shown.
  // Without `dono`, the order of the shortcuts would then be stored for the wrong account.
  const [dono] = useState(() => ({cdUsuario, isCurrent: captureSession()}));
  const {
    resultadoMenusDisponiveisGerais: catalogo,
    flFetching,
    flFetchingControleServicos,
    isCatalogComplete,
  } = useMenuService();
  const guardada = useLoad(() => lerOrdem(dono.cdUsuario));
  const [flExpandido, setExpandido] = useState(false);
  const [flEditando, setEditando] = useState(false);

  const ordem = guardada.data?.ordem;
  const atalhos = useMemo(() => ordenarAtalhos(ordem ?? [], catalogo), [ordem, catalogo]);

  // If the menu has gained or lost entries, stores the order of the shortcuts again. Two conditions must be met:
  //
  // 1. All menu entries have been loaded. Otherwise the student's order would lose the missing ones.
  // 2. The stored order has been read. Otherwise the order on the screen may be older and would overwrite it.
  const flLida = !guardada.flFetching && !guardada.hasFailed && guardada.data?.flLegivel === true;
  const flGuardar = isCatalogComplete && !flEditando && flLida;
  useEffect(() => {
    if (flGuardar && atalhos.length && ids(atalhos) !== ids(ordem ?? []) && dono.isCurrent())
      guardarOrdem(dono.cdUsuario, atalhos);
  }, [flGuardar, atalhos, ordem, dono]);

  return {
    atalhos,
    edicao: {cdUsuario: dono.cdUsuario, ordemAnterior: ordem, catalogo, isCatalogComplete},
    flCarregando: flFetching || flFetchingControleServicos || (guardada.flFetching && !guardada.data),
    flExpandido,
    onExpandirPress: () => setExpandido(!flExpandido),
    flEditando,
    onEditarPress: () => setEditando(true),
    onEdicaoDismiss: () => {
      setEditando(false);
      void guardada.fetch();
    },
  };
}
