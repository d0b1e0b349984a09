/*
 * Lists the screens for student records and declares their names for React Navigation. A screen
 * needs an entry in both places: the type makes its name valid for navigation, and the row tells
 * how to load it.
 */
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

/**
 * Merges into React Navigation's global type, so typed navigation knows these names throughout the
 * app. `undefined` means that the screen takes no parameters.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      FrequenciaScreen: undefined;
      HistoricoAcademicoScreen: undefined;
      NotasScreen: undefined;
      HorasProtocoladasScreen: undefined;
      MatrizCurricularScreen: undefined;
      DocumentacaoAcademicaScreen: undefined;
      PresencaScreen: undefined;
    }
  }
}

/**
 * Each import sits in a function, so listing a screen here doesn't load its module. `satisfies`
 * checks the rows but keeps the exact screen names in the type, which an annotation could widen.
 */
export const recordsRoutes = {
  FrequenciaScreen: {
    screen: lazyScreen(() => import('./attendance/FrequenciaScreen')),
    bar: 'standard',
  },
  HistoricoAcademicoScreen: {
    screen: lazyScreen(() => import('./history/HistoricoAcademicoScreen')),
    bar: 'standard',
  },
  NotasScreen: {
    screen: lazyScreen(() => import('./grades/NotasScreen')),
    bar: 'standard',
  },
  HorasProtocoladasScreen: {
    screen: lazyScreen(() => import('./hours/HorasProtocoladasScreen')),
    bar: 'standard',
  },
  MatrizCurricularScreen: {
    screen: lazyScreen(() => import('./curriculum/MatrizCurricularScreen')),
    bar: 'standard',
  },
  DocumentacaoAcademicaScreen: {
    screen: lazyScreen(() => import('./documents/DocumentacaoAcademicaScreen')),
    bar: 'standard',
  },
  PresencaScreen: {
    screen: lazyScreen(() => import('./presence/PresencaScreen')),
    bar: 'standard',
  },
} satisfies RouteRows;
