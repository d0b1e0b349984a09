/*
 * Declares the support area's screens twice over: as types, which tell the navigation what
 * parameters each screen takes, and as rows, which tell it how to load and present them. A
 * screen's name is the same in both, so a new screen needs an entry in each. Screens that show one
 * record also derive a recordId from their parameters. The screens' modules sit behind import()
 * calls, whereas linhaDoServico is imported directly because a row needs its function.
 */
import type {SolicitacaoSae} from '@/api/ava/saeTypes';
import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
import {codigoDoServico} from './services/linhaDoServico';

/**
 * Merges into React Navigation's global list of routes, which makes the types apply beyond this
 * module. The block is valid only in a module, which the imports above make this.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      SaeScreen: undefined;
      ListaSaeScreen: undefined;
      NovoSaeScreen: undefined;
      DetalhesSaeScreen: {sae: SolicitacaoSae};
      AvaliacaoSaeScreen: {
        sae: SolicitacaoSae;
        /** Makes the ticket's screen load the rating again. */
        getIsAvaliado?: () => Promise<unknown>;
      };
      ReporteErroScreen: undefined;
      IntroReporteErroScreen: undefined;
      /**
       * The name of the route is singular, that of its module NotificacoesScreen plural.
       */
      NotificacaoScreen: undefined;
      ListaAceitesScreen: undefined;
      ServicosScreen: undefined;
      SolicitacaoServicosScreen: undefined;
      AndamentoServicosScreen: undefined;
      /**
       * Takes the whole service, because the rating needs its system and protocol number besides
       * its code.
       */
      ServicosAvaliacaoScreen: {data: ServicoAndamento};
    }
  }
}

/**
 * satisfies checks the rows against RouteRows but keeps their exact keys and values in the type.
 * Each import() stands in a function, so its module is requested when lazyScreen calls that
 * function and not when this table is built.
 */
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
    // Uses the same id as the rating screen below, since both show the same ticket.
    recordId: ({sae}) => sae.idSolicitacao,
  },
  AvaliacaoSaeScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./desk/detail/AvaliacaoSaeScreen')),
    recordId: ({sae}) => sae.idSolicitacao,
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
  ListaAceitesScreen: {
    screen: lazyScreen(() => import('./rating/ListaAceitesScreen')),
    bar: 'standard',
  },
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
  ServicosAvaliacaoScreen: {
    screen: lazyScreen(() => import('./rating/ServicosAvaliacaoScreen')),
    bar: 'standard',
    // The code is the request's own or else its idProtocolo: {solicitacao: '', idProtocolo: 7}
    // gives 7. With neither it is null, which is turned into undefined here.
    recordId: ({data}) => codigoDoServico(data) ?? undefined,
  },
} satisfies RouteRows;
