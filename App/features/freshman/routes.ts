/*
 * Declares the screens of this feature with their parameters and loads each through a dynamic
 * import.
 */
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AmbientacaoGenericaScreen: undefined;
      ConhecaEadGradScreen: undefined;
      /**
       * The parameters can be left out, so the screen has to cope with `undefined`.
       */
      EspacoCalouroScreen: {origem: string} | undefined;
    }
  }
}

/**
 * `satisfies` checks the rows but keeps their exact names in the type.
 */
export const freshmanRoutes = {
  AmbientacaoGenericaScreen: {
    screen: lazyScreen(() => import('./orientation/AmbientacaoGenericaScreen')),
    bar: 'standard',
  },
  ConhecaEadGradScreen: {screen: lazyScreen(() => import('./welcome/ConhecaEadGradScreen')), bar: 'standard'},
  EspacoCalouroScreen: {screen: lazyScreen(() => import('./space/EspacoCalouroScreen')), bar: 'standard'},
} satisfies RouteRows;
