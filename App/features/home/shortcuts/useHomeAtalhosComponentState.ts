import {useEffect, useMemo, useState} from 'react';

import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {useMenuService} from '../../../navigation/menu/useMenuService';
import {guardarOrdem, lerOrdem, ordenarAtalhos} from './atalhos';

const ids = (menus: readonly {id: string}[]) => menus.map(({id}) => id).join();

export function useHomeAtalhosComponentState() {
  const {cdUsuario = ''} = useGlobalContextService();
  // A change of course puts the next student into the context while this screen still stands.
  const [dono] = useState(() => ({cdUsuario, isCurrent: naSessao()}));
  const {
    resultadoMenusDisponiveisGerais: catalogo,
    flFetching,
    flFetchingControleServicos,
    flCatalogoCompleto,
  } = useMenuService();
  const guardada = useLoad(() => lerOrdem(dono.cdUsuario));
  const [flExpandido, setExpandido] = useState(false);
  const [flEditando, setEditando] = useState(false);

  const ordem = guardada.data?.ordem;
  const atalhos = useMemo(() => ordenarAtalhos(ordem ?? [], catalogo), [ordem, catalogo]);

  // Before the catalogue is complete it lacks entries that the student has put in their places.
  // After a failed reading the order shown may be older than the stored one.
  const flLida = !guardada.flFetching && !guardada.flFalhou && guardada.data?.flLegivel === true;
  const flGuardar = flCatalogoCompleto && !flEditando && flLida;
  useEffect(() => {
    if (flGuardar && atalhos.length && ids(atalhos) !== ids(ordem ?? []) && dono.isCurrent())
      guardarOrdem(dono.cdUsuario, atalhos);
  }, [flGuardar, atalhos, ordem, dono]);

  return {
    atalhos,
    edicao: {cdUsuario: dono.cdUsuario, ordemAnterior: ordem, catalogo, flCatalogoCompleto},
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
