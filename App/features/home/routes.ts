import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      InfoInternetPatrocinadaScreen: AnyParams;
      HomeScreen: AnyParams;
      ListagemDisciplinasScreen: AnyParams;
    }
  }
}

export const homeRoutes = {
  InfoInternetPatrocinadaScreen: {bar: 'standard'},
  HomeScreen: {bar: 'avatarCello'},
  ListagemDisciplinasScreen: {bar: 'standard'},
} satisfies RouteRows;
