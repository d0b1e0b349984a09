import {useMemo} from 'react';

import {useMainApi} from '../../api/main/MainApi';
import {useSharedRequest} from '../../core/hooks/SharedRequests';
import {useLoad} from '../../core/hooks/useLoad';
import {useUserUtil} from '../../core/profile/useUserUtil';
import {useGlobalContextService} from '../../core/session/GlobalContextProvider';
import {naSessao} from '../../core/session/naSessao';
import {useAuthService} from '../../shared/access/useAuthService';
import {useControleServicoService} from '../../shared/access/useControleServicoService';
import {menusGerais} from './catalogo';
import {montarMenus} from './montarMenus';

/** The menu entries of the signed-in student. Asks the server once, when the component that uses it is first drawn. */
export function useMenuService() {
  const {flagsControleServico, setFlagsControleServico, cursoList} = useGlobalContextService();
  const {getBibliotecaValidarUsuarioAtivo} = useMainApi();
  const {buscarServicosParaStorage} = useControleServicoService();
  const {getCachePermissoesSistema} = useAuthService();
  const flPresencial = useUserUtil().isPresencial();

  const buscarServicos = useSharedRequest(buscarServicosParaStorage);
  const buscarBiblioteca = useSharedRequest(getBibliotecaValidarUsuarioAtivo);
  const buscarPermissoes = useSharedRequest(getCachePermissoesSistema);

  const biblioteca = useLoad(buscarBiblioteca, {manual: true});
  const servicos = useLoad(async () => {
    const isCurrent = naSessao();
    const data = await buscarServicos();
    if (isCurrent()) {
      setFlagsControleServico(data ?? null);
      biblioteca.fetch();
    }
    return {ok: data !== undefined, data};
  });
  const permissoes = useLoad(async () => ({ok: true, data: await buscarPermissoes()}));

  const flBibliotecaDisponivel = biblioteca.data?.[0] === '1';
  const flVerificandoBiblioteca = biblioteca.flFetching;
  const listas = useMemo(
    () =>
      montarMenus({
        servicos: flagsControleServico,
        permissoes: permissoes.data,
        cursos: cursoList,
        flPresencial,
        flBibliotecaDisponivel,
        flVerificandoBiblioteca,
      }),
    [
      flagsControleServico,
      permissoes.data,
      cursoList,
      flPresencial,
      flBibliotecaDisponivel,
      flVerificandoBiblioteca,
    ],
  );

  const flCarregando = servicos.flFetching || permissoes.flFetching || flVerificandoBiblioteca;
  return {
    ...listas,
    menusGerais,
    permissoesAtualizadas: permissoes.data,
    flFetchingControleServicos: servicos.flFetching,
    flFetching: permissoes.flFetching,
    /** Every answer is there and good: what is missing from the lists now is really not permitted. */
    flCatalogoCompleto:
      !flCarregando &&
      flagsControleServico !== null &&
      Object.keys(permissoes.data ?? {}).length > 0 &&
      biblioteca.data !== undefined &&
      !biblioteca.flFalhou,
  };
}
