import type {PerfilUsuario} from '@/api/main/acessoTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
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
      /** `BaseComponent` sets `modal` to null. */
      ContratoScreen: {modal?: null} | undefined;
      /** Without parameters the student wants to change the course. */
      SelecaoPerfilScreen: {perfis: PerfilUsuario[]} | undefined;
      /** Without parameters the login asks for a new password, and the screen has no app bar. */
      AtualizarSenhaScreen: {isEsconderDetalhes: boolean} | undefined;
    }
  }
}

export const loginRoutes = {
  // Not lazy, because every start of the app shows this screen.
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
