import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CaptacaoInscricaoWrapperScreen: AnyParams;
    }
  }
}

export const recruitmentRoutes = {
  CaptacaoInscricaoWrapperScreen: {bar: 'none'},
} satisfies RouteRows;
