import {useEffect, useMemo, useState} from 'react';

import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {useUserState} from '../../../core/profile/useUserState';
import {usePermissoes} from '../../../shared/access/usePermissoes';
import {useServicos} from '../../../shared/access/useServicos';
import {useDisciplinasState} from '../../subjects/public/useDisciplinasState';
import {selecionarBanners} from './selecionarBanners';

const NENHUMA: Disciplina[] = [];

/** Loads what decides on the promoted banners, and decides. */
export function useHomeBannersComponentState() {
  const {state: user} = useUserState();
  const {state, buscarDisciplinasNaoCurriculares} = useDisciplinasState(true);
  const {disciplinasNaoCurriculares, fetchingDisciplinasNaoCurriculares} = state;
  const [disciplinasSelecionadas, setDisciplinaSelecionadas] = useState(NENHUMA);

  const {isAtivo, atualizar} = useServicos();
  const {permissoes, flFetching: flFetchingPermissoes} = usePermissoes();
  const {flFetching: flFetchingControleServicos} = useLoad(atualizar);
  useEffect(() => {
    buscarDisciplinasNaoCurriculares();
  }, [buscarDisciplinasNaoCurriculares]);

  // Every refresh makes a new list of switches: only these two count here.
  const flPalvinco = isAtivo('PALVINCO');
  const flPalvincoNovo = isAtivo('PALVINCO_NOVO');
  const banners = useMemo(
    () =>
      selecionarBanners({
        user,
        disciplinas: disciplinasNaoCurriculares,
        flPalvinco,
        flPalvincoNovo,
        permissoes,
      }),
    [user, disciplinasNaoCurriculares, flPalvinco, flPalvincoNovo, permissoes],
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
