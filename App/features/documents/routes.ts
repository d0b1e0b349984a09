/*
 * Makes the documents screens known to the navigation in two ways: as types merged into the global
 * parameter list, and as rows that tie each route name to a lazily imported screen and the
 * standard bar. The names have to agree in both places.
 */
import type {DadosConclusao} from '@/api/main/lyceum/conclusaoTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
import type {ValidacoesConclusao} from './completion/ValidacoesConclusao';

/**
 * Merges with the declarations of other modules, so a name listed here can't be declared elsewhere
 * with another type.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CertificadoParcialScreen: undefined;
      CarteirinhaScreen: undefined;
      CarteirinhaScreenEgresso: undefined;
      DeclaracoesScreen: undefined;
      ColacaoGrauScreen: undefined;
      DiplomaDigitalScreen: undefined;
      /**
       * Both parameters are optional, so the screen has to cope without them.
       */
      CertificadoConclusaoHistoricoEscolar: {
        validacoes?: ValidacoesConclusao;
        dadosConclusao?: DadosConclusao;
      };
    }
  }
}

/**
 * `satisfies` checks the rows against `RouteRows` yet keeps the exact keys in the type.
 */
export const documentsRoutes = {
  CertificadoParcialScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./certificates/CertificadoParcialScreen')),
  },
  CarteirinhaScreen: {
    screen: lazyScreen(() => import('./card/CarteirinhaScreen')),
    bar: 'standard',
  },
  CarteirinhaScreenEgresso: {
    screen: lazyScreen(() => import('./card/CarteirinhaScreenEgresso')),
    bar: 'standard',
  },
  DeclaracoesScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./declarations/DeclaracoesScreen')),
  },
  ColacaoGrauScreen: {
    screen: lazyScreen(() => import('./graduation/ColacaoGrauScreen')),
    bar: 'standard',
  },
  DiplomaDigitalScreen: {
    screen: lazyScreen(() => import('./diploma/DiplomaDigitalScreen')),
    bar: 'standard',
  },
  CertificadoConclusaoHistoricoEscolar: {
    screen: lazyScreen(() => import('./completion/CertificadoConclusaoHistoricoEscolar')),
    bar: 'standard',
  },
} satisfies RouteRows;
