import type {PerfilUsuario} from '../../api/main/acessoTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';
import type {RegraAtiva} from './chain/regrasAtivas';
import SplashScreen from './splash/SplashScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SplashScreen: undefined;
      LoginScreen: undefined;
      EsqueciSenhaScreen: undefined;
      RegrasAcessoScreen: {regrasAcesso: RegraAtiva[]};
      QuizNpsScreen: {regraAcessoAtiva: RegraAtiva};
      CpaScreen: {regraAcessoAtiva: RegraAtiva};
      /** `modal`: an alert that the class screens' base can show. */
      ContratoScreen: {modal?: null} | undefined;
      /** `perfis` while a login waits for the choice, nothing when the student changes the course. */
      SelecaoPerfilScreen: {perfis: PerfilUsuario[]} | undefined;
      /** Nothing when the login asks for a new password: no app bar then, which the screen draws itself. */
      AtualizarSenhaScreen: {isEsconderDetalhes: boolean} | undefined;
    }
  }
}

export const loginRoutes = {
  // Every start shows it.
  SplashScreen: {screen: SplashScreen, bar: 'none'},
  LoginScreen: {screen: lazyScreen(() => import('./landing/AutenticacaoScreen')), bar: 'none'},
  EsqueciSenhaScreen: {screen: lazyScreen(() => import('./password/EsqueciSenhaScreen')), bar: 'noButtons'},
  RegrasAcessoScreen: {screen: lazyScreen(() => import('./rules/RegrasAcessoScreen')), bar: 'none'},
  QuizNpsScreen: {screen: lazyScreen(() => import('./survey/QuizNpsScreen')), bar: 'none'},
  CpaScreen: {screen: lazyScreen(() => import('./evaluation/CpaScreen')), bar: 'none'},
  ContratoScreen: {screen: lazyScreen(() => import('./contract/ContratoScreen')), bar: 'none'},
  SelecaoPerfilScreen: {screen: lazyScreen(() => import('./profiles/SelecaoPerfilScreen')), bar: 'none'},
  AtualizarSenhaScreen: {screen: lazyScreen(() => import('./password/AtualizarSenhaScreen')), bar: 'none'},
} satisfies RouteRows;
