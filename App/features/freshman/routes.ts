import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AmbientacaoGenericaScreen: undefined;
      ConhecaEadGradScreen: undefined;
      EspacoCalouroScreen: {origem: string} | undefined;
    }
  }
}

export const freshmanRoutes = {
  AmbientacaoGenericaScreen: {bar: 'standard'},
  ConhecaEadGradScreen: {bar: 'standard'},
  EspacoCalouroScreen: {bar: 'standard'},
} satisfies RouteRows;
