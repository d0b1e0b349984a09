import type {DadosConclusao} from '../../api/main/lyceum/conclusaoTypes';
import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';
import type {ValidacoesConclusao} from './completion/ValidacoesConclusao';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CertificadoParcialScreen: undefined;
      CarteirinhaScreen: AnyParams;
      CarteirinhaScreenEgresso: AnyParams;
      DeclaracoesScreen: undefined;
      ColacaoGrauScreen: undefined;
      DiplomaDigitalScreen: undefined;
      CertificadoConclusaoHistoricoEscolar: {
        validacoes?: ValidacoesConclusao;
        dadosConclusao?: DadosConclusao;
      };
    }
  }
}

export const documentsRoutes = {
  CertificadoParcialScreen: {
    bar: 'standard',
    screen: lazyScreen(() => import('./certificates/CertificadoParcialScreen')),
  },
  CarteirinhaScreen: {bar: 'standard'},
  CarteirinhaScreenEgresso: {bar: 'standard'},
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
  CertificadoConclusaoHistoricoEscolar: {bar: 'standard'},
} satisfies RouteRows;
