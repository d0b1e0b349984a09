import type {RouteRows} from '../../navigation/RouteRow';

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
  InfoInternetPatrocinadaScreen: {bar: 'standard'},
  HomeScreen: {bar: 'avatarCello'},
  ListagemDisciplinasScreen: {bar: 'standard'},
} satisfies RouteRows;
