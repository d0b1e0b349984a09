/*
 * Registers the home screens with the navigator, each loaded through a dynamic import and paired
 * with the kind of bar it shows.
 */
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

/**
 * Merged into React Navigation's global types; `undefined` means that a screen takes no
 * parameters.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      InfoInternetPatrocinadaScreen: undefined;
      HomeScreen: undefined;
      ListagemDisciplinasScreen: undefined;
    }
  }
}

export const homeRoutes = {
  InfoInternetPatrocinadaScreen: {
    screen: lazyScreen(() => import('./sponsored/InfoInternetPatrocinadaScreen')),
    bar: 'standard',
  },
  HomeScreen: {screen: lazyScreen(() => import('./screen/HomeScreen')), bar: 'avatarCello'},
  ListagemDisciplinasScreen: {
    screen: lazyScreen(() => import('./subjects/ListagemDisciplinasScreen')),
    bar: 'standard',
  },
} satisfies RouteRows;
