import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      EstagioScreen: AnyParams;
      EstagioOpcoesInstrucoesScreen: AnyParams;
      EstagioInstrucoesScreen: AnyParams;
    }
  }
}

export const internshipRoutes = {
  EstagioScreen: {bar: 'standard'},
  EstagioOpcoesInstrucoesScreen: {bar: 'standard'},
  EstagioInstrucoesScreen: {bar: 'standard'},
} satisfies RouteRows;
