import type {DocumentoAssinatura} from '../../api/main/lyceum/documentosTypes';
import type {RouteRows} from '../../navigation/RouteRow';
import type {DaRegra} from './DaRegra';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AtualizarDadosScreen: DaRegra | undefined;
      DocumentosAssinaturaScreen: undefined;
      DocumentosAssinaturaHistoricoScreen: {documento: string};
      DocumentosAssinaturaCadastroResponsavelScreen: DaRegra | undefined;
      DevedorSolidarioScreen: DaRegra | undefined;
      DocumentosAssinaturaAguardandoScreen: DaRegra | undefined;
      ListagemDocumentosScreen: DaRegra | undefined;
      DetalheDocumentoScreen: DaRegra & {documento: DocumentoAssinatura};
      AssinaturaConcluidaScreen: DaRegra & {documento: DocumentoAssinatura};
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
