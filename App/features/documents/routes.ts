import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CertificadoParcialScreen: AnyParams;
      CarteirinhaScreen: AnyParams;
      CarteirinhaScreenEgresso: AnyParams;
      DeclaracoesScreen: AnyParams;
      ColacaoGrauScreen: AnyParams;
      DiplomaDigitalScreen: AnyParams;
      CertificadoConclusaoHistoricoEscolar: AnyParams;
    }
  }
}

export const documentsRoutes = {
  CertificadoParcialScreen: {bar: 'standard'},
  CarteirinhaScreen: {bar: 'standard'},
  CarteirinhaScreenEgresso: {bar: 'standard'},
  DeclaracoesScreen: {bar: 'standard'},
  ColacaoGrauScreen: {bar: 'standard'},
  DiplomaDigitalScreen: {bar: 'standard'},
  CertificadoConclusaoHistoricoEscolar: {bar: 'standard'},
} satisfies RouteRows;
