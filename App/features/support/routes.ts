import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SaeScreen: AnyParams;
      ListaSaeScreen: AnyParams;
      NovoSaeScreen: AnyParams;
      DetalhesSaeScreen: AnyParams;
      AvaliacaoSaeScreen: AnyParams;
      ReporteErroScreen: AnyParams;
      IntroReporteErroScreen: AnyParams;
      NotificacaoScreen: undefined;
      ListaAceitesScreen: AnyParams;
      ServicosScreen: AnyParams;
      SolicitacaoServicosScreen: AnyParams;
      AndamentoServicosScreen: AnyParams;
      ServicosAvaliacaoScreen: AnyParams;
    }
  }
}

export const supportRoutes = {
  SaeScreen: {bar: 'standard'},
  ListaSaeScreen: {bar: 'standard'},
  NovoSaeScreen: {bar: 'standard'},
  DetalhesSaeScreen: {bar: 'standard'},
  AvaliacaoSaeScreen: {bar: 'standard'},
  ReporteErroScreen: {bar: 'standard'},
  IntroReporteErroScreen: {bar: 'standard'},
  NotificacaoScreen: {
    screen: lazyScreen(() => import('./notifications/NotificacoesScreen')),
    bar: 'standard',
  },
  ListaAceitesScreen: {bar: 'standard'},
  ServicosScreen: {bar: 'standard'},
  SolicitacaoServicosScreen: {bar: 'standard'},
  AndamentoServicosScreen: {bar: 'standard'},
  ServicosAvaliacaoScreen: {bar: 'standard'},
} satisfies RouteRows;
