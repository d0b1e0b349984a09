/*
 * Registers the finance screens for navigation in two halves that share their keys: the params
 * that each route accepts, for the type checker, and the row with its lazily loaded screen and
 * bar, for run time. A key is also the name that callers pass to `navigate`, so renaming a route
 * means changing both halves and its callers.
 */
import type {AcordoGerado} from '@/api/ava/servicosTypes';
import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import type {ChecagemAntecipacao} from '@/api/kestraboni/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import type {Codigo} from '@/api/types';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
import type {ContaPixAutomatico} from './automaticPix/contaPixAutomatico';
import type {ParametrosDasCobrancas} from './charges/useFinanceiroPagamentoComponentState';
import type {CobrancaNuPay, RespostaDoPagamento} from './nupay/nupay';
import type {ParametrosDaAntecipacao, ParametrosDosDoisCartoes} from './renegotiation/cardSteps/parametros';

/**
 * TypeScript merges this interface with the global one of React Navigation, which gives the routes
 * typed params across the app. That needs an `interface`, since a type alias can't be merged.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `screen` names the first of its screens to show. */
      AcordoOnlineWrapperScreen: {screen?: string; params?: object} | undefined;
      FinanceiroAcordoOnlineComponent: undefined;
      /**
       * The params may be left out altogether, so `FinanceiroScreen` falls back to an empty object
       * before it reads them.
       */
      FinanceiroScreen: ParametrosDasCobrancas | undefined;
      /**
       * The caller hands over the debt that it has loaded, or an empty object if there is none, so
       * no field in it can be taken for granted.
       */
      FinanceiroRenegociacaoPagamentoDoisCartoesScreen: {dadosCobrancas: DadosRenegociacao};
      FinanceiroDescontoPorAntecipacaoInformarCartaoScreen: ParametrosDaAntecipacao;
      /**
       * This route and the success route for two cards show the same `PagamentoEfetuadoScreen`,
       * and neither takes params.
       */
      FinanceiroDescontoPorAntecipacaoInformarCartaoSucessoScreen: undefined;
      /**
       * Both card steps take the same type, so the first can hand its params on to the second
       * unchanged.
       */
      FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen: ParametrosDosDoisCartoes;
      FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen: ParametrosDosDoisCartoes;
      FinanceiroRenegociacaoPagamentoDoisCartoesCartaoSucessoScreen: undefined;
      FinanceiroGerenciamentoPixAutomaticoScreen: undefined;
      /**
       * Opening without params, with an empty object or with an account are all valid, so the
       * screen must cope with a missing item.
       */
      FinanceiroCadastroCofrePixAutomaticoScreen: {itemParaAtualizar?: ContaPixAutomatico} | undefined;
      FinanceiroGerenciamentoCartaoRecorrenteScreen: undefined;
      FinanceiroNuPayStatusPagamentoScreen: {data?: RespostaDoPagamento; item?: CobrancaNuPay} | undefined;
      FinanceiroAcordosGeradosScreen: {acordosPagar: AcordoGerado[]};
      /**
       * The object is required but its field isn't: the check may succeed without a body, and
       * `AntecipacaoComponent` then passes undefined.
       */
      FinanceiroDescontoPorAntecipacaoScreen: {dadosCheckAntecipacao?: ChecagemAntecipacao};
      FinanceiroPagamentoCartaoScreen: {cobranca: Cobranca};
      FinanceiroPagamentoGerenciarCartaoScreen: undefined;
      /**
       * Only the order's number is required; `boleto` may be absent or null.
       */
      FinanceiroPagamentoCartaoVerificacaoStatusScreen: {idPedidoPgtoGerado: Codigo; boleto?: Codigo | null};
    }
  }
}

/**
 * `satisfies` checks the rows against `RouteRows` but keeps the exact keys, which a type
 * annotation would widen. Each `import()` sits inside a function, so loading this table doesn't in
 * itself load the screens.
 */
export const financeRoutes = {
  AcordoOnlineWrapperScreen: {
    screen: lazyScreen(() => import('./agreements/AcordoOnlineWrapperScreen')),
    bar: 'standard',
  },
  FinanceiroAcordoOnlineComponent: {
    screen: lazyScreen(() => import('./agreements/FinanceiroAcordoOnlineComponent')),
    bar: 'standard',
  },
  FinanceiroScreen: {
    screen: lazyScreen(() => import('./screen/FinanceiroScreen')),
    bar: 'standard',
  },
  FinanceiroRenegociacaoPagamentoDoisCartoesScreen: {
    screen: lazyScreen(
      () => import('./renegotiation/twoCards/FinanceiroRenegociacaoPagamentoDoisCartoesScreen'),
    ),
    bar: 'standard',
  },
  FinanceiroDescontoPorAntecipacaoInformarCartaoScreen: {
    screen: lazyScreen(
      () => import('./renegotiation/cardSteps/FinanceiroDescontoPorAntecipacaoInformarCartaoScreen'),
    ),
    bar: 'standard',
  },
  FinanceiroDescontoPorAntecipacaoInformarCartaoSucessoScreen: {
    screen: lazyScreen(() => import('./renegotiation/cardSteps/PagamentoEfetuadoScreen')),
    bar: 'standard',
  },
  FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen: {
    screen: lazyScreen(
      () => import('./renegotiation/cardSteps/FinanceiroRenegociacaoPagamentoDoisCartoesCartao1Screen'),
    ),
    bar: 'standard',
  },
  FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen: {
    screen: lazyScreen(
      () => import('./renegotiation/cardSteps/FinanceiroRenegociacaoPagamentoDoisCartoesCartao2Screen'),
    ),
    bar: 'standard',
  },
  FinanceiroRenegociacaoPagamentoDoisCartoesCartaoSucessoScreen: {
    screen: lazyScreen(() => import('./renegotiation/cardSteps/PagamentoEfetuadoScreen')),
    bar: 'standard',
  },
  FinanceiroGerenciamentoPixAutomaticoScreen: {
    screen: lazyScreen(() => import('./automaticPix/FinanceiroGerenciamentoPixAutomaticoScreen')),
    bar: 'standard',
  },
  FinanceiroCadastroCofrePixAutomaticoScreen: {
    screen: lazyScreen(() => import('./automaticPix/FinanceiroCadastroCofrePixAutomaticoScreen')),
    bar: 'standard',
  },
  FinanceiroGerenciamentoCartaoRecorrenteScreen: {
    screen: lazyScreen(() => import('./cards/recurring/FinanceiroGerenciamentoCartaoRecorrenteScreen')),
    bar: 'standard',
  },
  FinanceiroNuPayStatusPagamentoScreen: {
    screen: lazyScreen(() => import('./nupay/FinanceiroNuPayStatusPagamentoScreen')),
    bar: 'standard',
  },
  FinanceiroAcordosGeradosScreen: {
    screen: lazyScreen(() => import('./agreements/FinanceiroAcordosGeradosScreen')),
    bar: 'standard',
  },
  FinanceiroDescontoPorAntecipacaoScreen: {
    screen: lazyScreen(() => import('./earlyPayment/FinanceiroDescontoPorAntecipacaoScreen')),
    bar: 'standard',
  },
  FinanceiroPagamentoCartaoScreen: {
    screen: lazyScreen(() => import('./cards/form/FinanceiroPagamentoCartaoScreen')),
    bar: 'standard',
    // Uses the charge's number, and turns null into undefined for a charge that has none.
    recordId: ({cobranca}) => cobranca.cobranca ?? undefined,
  },
  FinanceiroPagamentoGerenciarCartaoScreen: {
    screen: lazyScreen(() => import('./cards/saved/FinanceiroPagamentoGerenciarCartaoScreen')),
    bar: 'standard',
  },
  FinanceiroPagamentoCartaoVerificacaoStatusScreen: {
    screen: lazyScreen(() => import('./cards/order/FinanceiroPagamentoCartaoVerificacaoStatusScreen')),
    bar: 'standard',
    // Depends on the order alone: the same order with another `boleto` gives the same id.
    recordId: ({idPedidoPgtoGerado}) => idPedidoPgtoGerado,
  },
} satisfies RouteRows;
