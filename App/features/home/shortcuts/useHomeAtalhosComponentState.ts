import {useEffect, useMemo, useState} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useMenuService} from '@/navigation/menu/useMenuService';
import {guardarOrdem, lerOrdem, ordenarAtalhos} from './atalhos';

const ids = (menus: readonly {id: string}[]) => menus.map(({id}) => id).join();

export function useHomeAtalhosComponentState() {
  const {cdUsuario = ''} = useGlobalContextService();
  // After a change of account the context has the new one while this screen still shows the old one's order.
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

  // Until the stored order has been read, the one on the screen may be older.
  const flLida = !guardada.flFetching && !guardada.hasFailed && guardada.data?.flLegivel === true;
  // Without all menu entries the student's order would lose the missing ones.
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
