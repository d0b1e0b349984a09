import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AmbientacaoGenericaScreen: AnyParams;
      ConhecaEadGradScreen: AnyParams;
      EspacoCalouroScreen: AnyParams;
    }
  }
}

export const freshmanRoutes = {
  AmbientacaoGenericaScreen: {bar: 'standard'},
  ConhecaEadGradScreen: {bar: 'standard'},
  EspacoCalouroScreen: {bar: 'standard'},
} satisfies RouteRows;
