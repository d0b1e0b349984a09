import {useMemo, useState} from 'react';

import {useLoad} from '../../core/hooks/useLoad';
import {useUserUtil} from '../../core/profile/useUserUtil';
import {useGlobalContextService} from '../../core/session/GlobalContextProvider';
import {naSessao} from '../../core/session/naSessao';
import {usePermissoes} from '../../shared/access/usePermissoes';
import {useServicos} from '../../shared/access/useServicos';
import {menusGerais} from './catalogo';
import {montarMenus} from './montarMenus';
import {useBiblioteca} from './useBiblioteca';

/** Whether the server was already asked in this session which services are switched on, even if it gave no answer. */
let houveResposta = () => false;

/** The menu entries of the signed-in student. Asks the server once, when the calling component mounts. */
export function useMenuService() {
  const {cursoList} = useGlobalContextService();
  const {servicos, atualizar} = useServicos();
  const {permissoes, flFetching} = usePermissoes();
  const flPresencial = useUserUtil().isPresencial();

  // If the services were already requested in this session, the earlier result is shown while the new one is loading.
  const [flTinhaServicos] = useState(() => servicos !== null || houveResposta());
  const biblioteca = useBiblioteca();
  const {flFetching: flBuscandoServicos} = useLoad(async () => {
    const isCurrent = naSessao();
    const answer = await atualizar();
    if (isCurrent()) {
      houveResposta = isCurrent;
      biblioteca.fetch();
    }
    return answer;
  });

  const {flDisponivel: flBibliotecaDisponivel, flVerificando: flVerificandoBiblioteca} = biblioteca;
  const listas = useMemo(
    () =>
      montarMenus({
        servicos,
        permissoes,
        cursos: cursoList,
        flPresencial,
        flBibliotecaDisponivel,
        flVerificandoBiblioteca,
      }),
    [servicos, permissoes, cursoList, flPresencial, flBibliotecaDisponivel, flVerificandoBiblioteca],
  );

  const flCarregando = flBuscandoServicos || flFetching;
  return {
    ...listas,
    menusGerais,
    permissoesAtualizadas: permissoes,
    flFetchingControleServicos: flBuscandoServicos && !flTinhaServicos,
    flFetching,
    /**
     * True if all requests have succeeded. An entry that is missing from the lists is then really not allowed for
     * this student.
     */
    flCatalogoCompleto:
      !flCarregando &&
      servicos !== null &&
      Object.keys(permissoes ?? {}).length > 0 &&
      biblioteca.flConferida,
  };
}
