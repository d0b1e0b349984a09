/*
 * Registers the screens for the student's data, documents and signatures. The global declaration
 * gives each screen name the type of its parameters, and contractsRoutes gives the same names a
 * component and a bar setting. A new screen needs both entries under one name: the first exists
 * only for the type checker, the second at run time.
 */
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
import type {DaRegra} from './DaRegra';
import type {DocumentoAberto} from './signature/DocumentoAberto';

/**
 * Merges into React Navigation's own RootParamList, which types useNavigation where no other type
 * is given. A screen whose type includes undefined can be opened without parameters.
 */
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
      DetalheDocumentoScreen: DocumentoAberto;
      AssinaturaConcluidaScreen: DocumentoAberto;
    }
  }
}

/**
 * Each import() sits inside a function, so a screen's module isn't loaded until lazyScreen calls
 * it. `satisfies` checks the rows but keeps the exact screen names in the type, which an
 * annotation could widen.
 */
export const contractsRoutes = {
  AtualizarDadosScreen: {
    screen: lazyScreen(() => import('./personalData/AtualizarDadosScreen')),
    bar: 'standard',
  },
  DocumentosAssinaturaScreen: {
    screen: lazyScreen(() => import('./signature/DocumentosAssinaturaScreen')),
    bar: 'standard',
  },
  DocumentosAssinaturaHistoricoScreen: {
    screen: lazyScreen(() => import('./signature/DocumentosAssinaturaHistoricoScreen')),
    bar: 'standard',
  },
  DocumentosAssinaturaCadastroResponsavelScreen: {
    screen: lazyScreen(() => import('./guardian/DocumentosAssinaturaCadastroResponsavelScreen')),
    bar: 'standard',
  },
  DevedorSolidarioScreen: {
    screen: lazyScreen(() => import('./debtors/DevedorSolidarioScreen')),
    bar: 'standard',
  },
  DocumentosAssinaturaAguardandoScreen: {
    screen: lazyScreen(() => import('./signature/DocumentosAssinaturaAguardandoScreen')),
    bar: 'standard',
  },
  ListagemDocumentosScreen: {
    screen: lazyScreen(() => import('./signature/ListagemDocumentosScreen')),
    bar: 'standard',
  },
  DetalheDocumentoScreen: {
    screen: lazyScreen(() => import('./signature/DetalheDocumentoScreen')),
    bar: 'standard',
  },
  AssinaturaConcluidaScreen: {
    screen: lazyScreen(() => import('./signature/AssinaturaConcluidaScreen')),
    bar: 'none',
  },
} satisfies RouteRows;
