import {lazyScreen} from '../../../navigation/lazyScreen';
import type {RouteRow} from '../../../navigation/RouteRow';
import type {EtapaDaInscricao} from './navegarNaInscricao';

/** The steps of the application; the flow begins with the first one. */
export const etapas: Record<EtapaDaInscricao, RouteRow> = {
  CaptacaoInscricaoFormularioMeusDadosScreen: {bar: 'exit'},
  CaptacaoInscricaoFiltrosScreen: {
    screen: lazyScreen(() => import('../catalogue/CaptacaoInscricaoFiltrosScreen')),
    bar: 'none',
  },
  CaptacaoInscricaoFormularioCursoScreen: {bar: 'exit'},
  CaptacaoInscricaoCadastroCandidatoScreen: {bar: 'exit'},
  CaptacaoInscricaoResultadoPesquisaScreen: {
    screen: lazyScreen(() => import('../catalogue/CaptacaoInscricaoResultadoPesquisaScreen')),
    bar: 'none',
  },
  CaptacaoInscricaoDetalheCursoScreen: {
    screen: lazyScreen(() => import('../course/CaptacaoInscricaoDetalheCursoScreen')),
    bar: 'none',
  },
  CaptacaoInscricaoPaginaInicialScreen: {
    screen: lazyScreen(() => import('../catalogue/CaptacaoInscricaoPaginaInicialScreen')),
    bar: 'exit',
  },
  CaptacaoInscricaoConcluidaSucessoScreen: {bar: 'noButtons'},
};
