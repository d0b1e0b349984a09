import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AtualizarDadosScreen: AnyParams;
      DocumentosAssinaturaScreen: AnyParams;
      DocumentosAssinaturaHistoricoScreen: AnyParams;
      DocumentosAssinaturaCadastroResponsavelScreen: AnyParams;
      DevedorSolidarioScreen: AnyParams;
      DocumentosAssinaturaAguardandoScreen: AnyParams;
      ListagemDocumentosScreen: AnyParams;
      DetalheDocumentoScreen: AnyParams;
      AssinaturaConcluidaScreen: AnyParams;
    }
  }
}

export const contractsRoutes = {
  AtualizarDadosScreen: {bar: 'standard'},
  DocumentosAssinaturaScreen: {bar: 'standard'},
  DocumentosAssinaturaHistoricoScreen: {bar: 'standard'},
  DocumentosAssinaturaCadastroResponsavelScreen: {bar: 'standard'},
  DevedorSolidarioScreen: {bar: 'standard'},
  DocumentosAssinaturaAguardandoScreen: {bar: 'standard'},
  ListagemDocumentosScreen: {bar: 'standard'},
  DetalheDocumentoScreen: {bar: 'standard'},
  AssinaturaConcluidaScreen: {bar: 'none'},
} satisfies RouteRows;
