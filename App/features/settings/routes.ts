import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ConfiguracaoScreen: AnyParams;
    }
  }
}

export const settingsRoutes = {
  ConfiguracaoScreen: {bar: 'standard'},
} satisfies RouteRows;
