import type {AnyParams} from '../../core/navigation/routeTypes';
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
      NotificacaoScreen: AnyParams;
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
  NotificacaoScreen: {bar: 'standard'},
  ListaAceitesScreen: {bar: 'standard'},
  ServicosScreen: {bar: 'standard'},
  SolicitacaoServicosScreen: {bar: 'standard'},
  AndamentoServicosScreen: {bar: 'standard'},
  ServicosAvaliacaoScreen: {bar: 'standard'},
} satisfies RouteRows;
