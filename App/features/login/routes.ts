import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SplashScreen: AnyParams;
      LoginScreen: AnyParams;
      EsqueciSenhaScreen: AnyParams;
      RegrasAcessoScreen: AnyParams;
      QuizNpsScreen: AnyParams;
      CpaScreen: AnyParams;
      ContratoScreen: AnyParams;
      SelecaoPerfilScreen: AnyParams;
      AtualizarSenhaScreen: AnyParams;
    }
  }
}

export const loginRoutes = {
  SplashScreen: {bar: 'none'},
  LoginScreen: {bar: 'none'},
  EsqueciSenhaScreen: {bar: 'noButtons'},
  RegrasAcessoScreen: {bar: 'none'},
  QuizNpsScreen: {bar: 'none'},
  CpaScreen: {bar: 'none'},
  ContratoScreen: {bar: 'none'},
  SelecaoPerfilScreen: {bar: 'none'},
  AtualizarSenhaScreen: {bar: 'avatar'},
} satisfies RouteRows;
