/*
 * Declares the subject screens twice: as types, so that `navigate` can check parameters, and as
 * route rows that load each screen's module lazily. The keys of both parts have to match.
 */
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
import {naTela} from './screen/naTela';

/**
 * Merges into React Navigation's global parameter list, so the names apply throughout the app
 * without an import.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** With `cdShortName` alone the subject loads only when the student taps "Recarregar". */
      DisciplinaScreen: {disciplina?: Partial<Disciplina>; cdShortName?: string};
      /**
       * `undefined` means that the screen takes no parameters.
       */
      ArquivosCursoScreen: undefined;
      AcompanhamentoDisciplinaScreen: {disciplina: Partial<Disciplina>};
      AvaliacaoFormativaScreen: undefined;
    }
  }
}

export const subjectsRoutes = {
  DisciplinaScreen: {
    screen: lazyScreen(() => import('./screen/DisciplinaScreen')),
    bar: 'standard',
    // The record's own short name wins: a record with CALC1 beside a `cdShortName` of FIS1 gives
    // CALC1. FIS1 is used only if the record or its short name is missing.
    recordId: ({disciplina, cdShortName}) => disciplina?.cdShortname ?? cdShortName,
  },
  ArquivosCursoScreen: {
    screen: lazyScreen(() => import('./courseFiles/ArquivosCursoScreen')),
    bar: 'standard',
  },
  AcompanhamentoDisciplinaScreen: {
    screen: naTela(lazyScreen(() => import('./progress/AcompanhamentoDisciplinaScreen'))),
    bar: 'standard',
    recordId: ({disciplina}) => disciplina.cdShortname,
  },
  AvaliacaoFormativaScreen: {
    screen: naTela(lazyScreen(() => import('./activities/AvaliacaoFormativaComponent'))),
    bar: 'standard',
  },
} satisfies RouteRows;
