/*
 * Gathers what the home banners depend on: user, non-curricular subjects, services and
 * permissions. It passes them through `selecionarBanners` and returns the result with one loading
 * flag per source, which the component combines. It also keeps the subjects chosen for the sheet.
 */
import {useMemo, useState} from 'react';

import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useUserState} from '@/core/profile/useUserState';
import {usePermissoes} from '@/shared/access/usePermissoes';
import {useServicos} from '@/shared/access/useServicos';
import {selecionarBanners} from './selecionarBanners';

/**
 * The type annotation matters: from a bare `[]`, `useState` couldn't infer a list of subjects.
 */
const NENHUMA: Disciplina[] = [];

export function useHomeBannersComponentState() {
  const {state: user} = useUserState();
  const {data: disciplinas, flFetching: fetchingDisciplinasNaoCurriculares} = useLoad(
    mainApi().listarDisciplinaNaoCurricular,
  );
  const [disciplinasSelecionadas, setDisciplinaSelecionadas] = useState(NENHUMA);

  const {isActive, refresh} = useServicos();
  const {permissoes, flFetching: flFetchingPermissoes} = usePermissoes();
  // Only the loading flag is used here; the services themselves are read through `isActive`.
  const {flFetching: flFetchingControleServicos} = useLoad(refresh);

  // `useMemo` must not depend on the whole list of services, which is a new one each time it is loaded.
  const flPalvinco = isActive('PALVINCO');
  const flPalvincoNovo = isActive('PALVINCO_NOVO');
  const banners = useMemo(
    () => selecionarBanners({user, disciplinas, flPalvinco, flPalvincoNovo, permissoes}),
    [user, disciplinas, flPalvinco, flPalvincoNovo, permissoes],
  );

  // `fetchinngTipoAluno` covers only the user state's first initialisation. A type still being
  // fetched after that doesn't hold the row back, but `selecionarBanners` leaves out both Palvinco
  // banners meanwhile.
  return {
    banners,
    state: {
      disciplinasSelecionadas,
      fetchingDisciplinasNaoCurriculares,
      fetchinngTipoAluno: !user.inicializado,
    },
    setDisciplinaSelecionadas,
    flFetchingControleServicos,
    flFetchingPermissoes,
  };
}
