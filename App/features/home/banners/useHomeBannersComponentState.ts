import {useEffect, useMemo, useState} from 'react';

import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import {useSharedRequest} from '../../../core/hooks/SharedRequests';
import {useLoad} from '../../../core/hooks/useLoad';
import {useUserState} from '../../../core/profile/useUserState';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {useAuthService} from '../../../shared/access/useAuthService';
import {useControleServicoService} from '../../../shared/access/useControleServicoService';
import {useDisciplinasState} from '../../subjects/public/useDisciplinasState';
import {selecionarBanners} from './selecionarBanners';

const NENHUMA: Disciplina[] = [];

/** Loads what decides on the promoted banners, and decides. */
export function useHomeBannersComponentState() {
  const {flagsControleServico, setFlagsControleServico} = useGlobalContextService();
  const {state: user} = useUserState();
  const {state, buscarDisciplinasNaoCurriculares} = useDisciplinasState(true);
  const {disciplinasNaoCurriculares, fetchingDisciplinasNaoCurriculares} = state;
  const [disciplinasSelecionadas, setDisciplinaSelecionadas] = useState(NENHUMA);

  const {buscarServicosParaStorage, isServicoAtivo} = useControleServicoService();
  const {getCachePermissoesSistema} = useAuthService();
  const buscarServicos = useSharedRequest(buscarServicosParaStorage);
  const buscarPermissoes = useSharedRequest(getCachePermissoesSistema);

  const servicos = useLoad(async () => {
    const isCurrent = naSessao();
    const data = await buscarServicos();
    if (isCurrent()) setFlagsControleServico(data ?? null);
    return {ok: data !== undefined, data};
  });
  const permissoes = useLoad(async () => ({ok: true, data: await buscarPermissoes()}));
  useEffect(() => {
    buscarDisciplinasNaoCurriculares();
  }, [buscarDisciplinasNaoCurriculares]);

  // Every refresh makes a new list of switches: only these two count here.
  const flPalvinco = Boolean(isServicoAtivo('PALVINCO', flagsControleServico));
  const flPalvincoNovo = Boolean(isServicoAtivo('PALVINCO_NOVO', flagsControleServico));
  const banners = useMemo(
    () =>
      selecionarBanners({
        user,
        disciplinas: disciplinasNaoCurriculares,
        flPalvinco,
        flPalvincoNovo,
        permissoes: permissoes.data,
      }),
    [user, disciplinasNaoCurriculares, flPalvinco, flPalvincoNovo, permissoes.data],
  );

  return {
    banners,
    state: {
      disciplinasSelecionadas,
      fetchingDisciplinasNaoCurriculares,
      fetchinngTipoAluno: !user.inicializado,
    },
    setDisciplinaSelecionadas,
    flFetchingControleServicos: servicos.flFetching,
    flFetchingPermissoes: permissoes.flFetching,
  };
}
