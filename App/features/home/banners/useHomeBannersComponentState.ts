import {useMemo, useState} from 'react';

import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useUserState} from '@/core/profile/useUserState';
import {usePermissoes} from '@/shared/access/usePermissoes';
import {useServicos} from '@/shared/access/useServicos';
import {selecionarBanners} from './selecionarBanners';

const NENHUMA: Disciplina[] = [];

/** Loads the data that decide which banners the student sees on the home screen, and selects the banners. */
export function useHomeBannersComponentState() {
  const {state: user} = useUserState();
  const {data: disciplinas, flFetching: fetchingDisciplinasNaoCurriculares} = useLoad(
    mainApi().listarDisciplinaNaoCurricular,
  );
  const [disciplinasSelecionadas, setDisciplinaSelecionadas] = useState(NENHUMA);

  const {isActive, refresh} = useServicos();
  const {permissoes, flFetching: flFetchingPermissoes} = usePermissoes();
  const {flFetching: flFetchingControleServicos} = useLoad(refresh);

  // Service switches are the server's list of features that the university has turned on or off. Only two of them
  // matter here. If `useMemo` depended on the whole list, it would select the banners again each time the list is
  // loaded.
  const flPalvinco = isActive('PALVINCO');
  const flPalvincoNovo = isActive('PALVINCO_NOVO');
  const banners = useMemo(
    () => selecionarBanners({user, disciplinas, flPalvinco, flPalvincoNovo, permissoes}),
    [user, disciplinas, flPalvinco, flPalvincoNovo, permissoes],
  );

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
