import type {SolicitacaoSae} from '../../api/ava/saeTypes';
import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SaeScreen: undefined;
      ListaSaeScreen: undefined;
      NovoSaeScreen: undefined;
      DetalhesSaeScreen: {sae: SolicitacaoSae};
      AvaliacaoSaeScreen: {
        sae: SolicitacaoSae;
        /** Asks anew whether the ticket is rated. */
        getIsAvaliado?: () => Promise<unknown>;
      };
      ReporteErroScreen: undefined;
      IntroReporteErroScreen: undefined;
      NotificacaoScreen: undefined;
      ListaAceitesScreen: AnyParams;
      ServicosScreen: undefined;
      SolicitacaoServicosScreen: undefined;
      AndamentoServicosScreen: undefined;
      ServicosAvaliacaoScreen: AnyParams;
    }
  }
}

export const supportRoutes = {
  SaeScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./desk/home/SaeScreen')),
  },
  ListaSaeScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./desk/list/ListaSaeScreen')),
  },
  NovoSaeScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./desk/newTicket/NovoSaeScreen')),
  },
  DetalhesSaeScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./desk/detail/DetalhesSaeScreen')),
    registro: ({sae}) => sae.idSolicitacao,
  },
  AvaliacaoSaeScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./desk/detail/AvaliacaoSaeScreen')),
  },
  ReporteErroScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./errorReport/ReporteErroScreen')),
  },
  IntroReporteErroScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./errorReport/IntroReporteErroScreen')),
  },
  NotificacaoScreen: {
    screen: lazyScreen(() => import('./notifications/NotificacoesScreen')),
    bar: 'standard',
  },
  ListaAceitesScreen: {bar: 'standard'},
  ServicosScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./services/ServicosScreen')),
  },
  SolicitacaoServicosScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./portal/SolicitacaoServicosScreen')),
  },
  AndamentoServicosScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./portal/AndamentoServicosScreen')),
  },
  ServicosAvaliacaoScreen: {bar: 'standard'},
} satisfies RouteRows;
