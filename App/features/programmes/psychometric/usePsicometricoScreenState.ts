/*
 * Holds the open tab and its step, and loads the scores for both tabs of the current course.
 * `carga` is the load of the open tab.
 */
import {useState} from 'react';

import type {AvaliacaoPsicometrica} from '@/api/main/avaliacaoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import type {Aba} from './competencias';

type Busca = (cdCurso: string) => Promise<LoadAnswer<AvaliacaoPsicometrica>>;

export function usePsicometricoScreenState() {
  const {getPsicometrico, getProfissiograficas} = mainApi();
  const {cdCurso} = useGlobalContextService();
  const [{aba, stepAtual}, setLugar] = useState<{aba: Aba; stepAtual: number}>({aba: 0, stepAtual: 1});

  // Without a course there are no scores.
  const doCurso = (buscar: Busca) => async () => (cdCurso ? buscar(cdCurso) : ({ok: true} as const));
  // Both hooks run on each render, whichever tab is open, because React needs the same hooks in
  // the same order.
  const cargas = {
    0: useLoad<AvaliacaoPsicometrica>(doCurso(getPsicometrico), {key: cdCurso}),
    1: useLoad<AvaliacaoPsicometrica>(doCurso(getProfissiograficas), {key: cdCurso}),
  };

  return {
    aba,
    stepAtual,
    carga: cargas[aba],
    setStepAtual: (step: number) => setLugar({aba, stepAtual: step}),
    // Each index other than 0 counts as tab 1. Tab and step share one state, so a new tab always
    // starts at step 1.
    onChangeAba: (nova: number) => setLugar({aba: nova === 0 ? 0 : 1, stepAtual: 1}),
  };
}
