import {useMemo, useState} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {useUserUtil} from '@/core/profile/useUserUtil';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {usePermissoes} from '@/shared/access/usePermissoes';
import {useServicos} from '@/shared/access/useServicos';
import {buildMenus} from './buildMenus';
import {menusGerais} from './menuCatalog';
import {useLibraryAccess} from './useLibraryAccess';

/** Whether a request for the services has already ended in this session, even in vain. */
let hasAnswered = () => false;

export function useMenuService() {
  const {cursoList} = useGlobalContextService();
  const {servicos, refresh} = useServicos();
  const {permissoes, flFetching} = usePermissoes();
  const flPresencial = useUserUtil().isPresencial();

  // If true, the menu keeps its entries while the services are loaded again.
  const [hadServicos] = useState(() => servicos !== null || hasAnswered());
  const library = useLibraryAccess();
  const {flFetching: isFetchingServicos} = useLoad(async () => {
    const isCurrent = captureSession();
    const answer = await refresh();
    if (isCurrent()) {
      hasAnswered = isCurrent;
      void library.fetch();
    }
    return answer;
  });

  const {isAvailable: isLibraryAvailable, isChecking: isCheckingLibrary} = library;
  const menus = useMemo(
    () =>
      buildMenus({
        servicos,
        permissoes,
        cursos: cursoList,
        flPresencial,
        isLibraryAvailable,
        isCheckingLibrary,
      }),
    [servicos, permissoes, cursoList, flPresencial, isLibraryAvailable, isCheckingLibrary],
  );

  const isLoading = isFetchingServicos || flFetching;
  return {
    ...menus,
    menusGerais,
    permissoesAtualizadas: permissoes,
    flFetchingControleServicos: isFetchingServicos && !hadServicos,
    flFetching,
    /** Only then does a missing entry mean that the student may not use it. */
    isCatalogComplete:
      !isLoading && servicos !== null && Object.keys(permissoes ?? {}).length > 0 && library.isConfirmed,
  };
}
