import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      EstagioScreen: undefined;
      EstagioOpcoesInstrucoesScreen: undefined;
      EstagioInstrucoesScreen: AnyParams;
    }
  }
}

export const internshipRoutes = {
  EstagioScreen: {screen: lazyScreen(() => import('./list/EstagioScreen')), bar: 'standard'},
  EstagioOpcoesInstrucoesScreen: {bar: 'standard'},
  EstagioInstrucoesScreen: {bar: 'standard'},
} satisfies RouteRows;
