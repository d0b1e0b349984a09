/*
 * Registers the internship screens for navigation, each with a lazy import and the standard bar,
 * and adds their params to the app-wide types.
 */
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
import type {TipoEstagio} from './instructions/instrucoes';

/**
 * Merges into the global `RootParamList` of React Navigation; `undefined` marks a screen that
 * takes no params.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      EstagioScreen: undefined;
      EstagioOpcoesInstrucoesScreen: undefined;
      EstagioInstrucoesScreen: {tipoEstagio: TipoEstagio; tipoCurso: number};
    }
  }
}

/**
 * `satisfies` checks the rows but keeps the exact route names in the type.
 */
export const internshipRoutes = {
  EstagioScreen: {screen: lazyScreen(() => import('./list/EstagioScreen')), bar: 'standard'},
  EstagioOpcoesInstrucoesScreen: {
    screen: lazyScreen(() => import('./instructions/EstagioOpcoesInstrucoesScreen')),
    bar: 'standard',
  },
  EstagioInstrucoesScreen: {
    screen: lazyScreen(() => import('./instructions/EstagioInstrucoesScreen')),
    bar: 'standard',
  },
} satisfies RouteRows;
