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

/**
 * Whether the app has already asked the server in this session which of its services are switched on. Also true if
 * that request failed.
 */
let hasAnswered = () => false;

/** The menu entries of the signed-in student. Asks the server once, when the calling component mounts. */
export function useMenuService() {
  const {cursoList} = useGlobalContextService();
  const {servicos, refresh} = useServicos();
  const {permissoes, flFetching} = usePermissoes();
  const flPresencial = useUserUtil().isPresencial();

  // If the list of the university's services was already requested in this session, the menu keeps showing its
  // entries while the list is loaded again.
  const [hadServicos] = useState(() => servicos !== null || hasAnswered());
  const library = useLibraryAccess();
  const {flFetching: isFetchingServicos} = useLoad(async () => {
    const isCurrent = captureSession();
    const answer = await refresh();
    if (isCurrent()) {
      hasAnswered = isCurrent;
      library.fetch();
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
    /** Whether all requests have succeeded. Only then does a missing entry mean that this student may not use it. */
    isCatalogComplete:
      !isLoading && servicos !== null && Object.keys(permissoes ?? {}).length > 0 && library.isConfirmed,
  };
}
