/*
 * Types the settings route's parameters for the navigator and registers its row, with the screen's
 * module behind a deferred import.
 */
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ConfiguracaoScreen: {flConsultarUsuariosParaBotaoSair: boolean} | undefined;
    }
  }
}

export const settingsRoutes = {
  ConfiguracaoScreen: {screen: lazyScreen(() => import('./ConfiguracaoScreen')), bar: 'standard'},
} satisfies RouteRows;
