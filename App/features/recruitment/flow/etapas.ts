import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRow} from '@/navigation/RouteRow';
import type {EtapaDaInscricao} from './navegarNaInscricao';

/** The first one opens unless the route parameter `screen` names another one. */
export const etapas: Record<EtapaDaInscricao, RouteRow> = {
  CaptacaoInscricaoFormularioMeusDadosScreen: {
    screen: lazyScreen(
      () => import('../application/personalData/CaptacaoInscricaoFormularioMeusDadosScreen'),
    ),
    bar: 'exit',
  },
  CaptacaoInscricaoFiltrosScreen: {
    screen: lazyScreen(() => import('../catalogue/CaptacaoInscricaoFiltrosScreen')),
    bar: 'none',
  },
  CaptacaoInscricaoResultadoPesquisaScreen: {
    screen: lazyScreen(() => import('../catalogue/CaptacaoInscricaoResultadoPesquisaScreen')),
    bar: 'none',
  },
  CaptacaoInscricaoFormularioCursoScreen: {
    screen: lazyScreen(() => import('../application/courseChoice/CaptacaoInscricaoFormularioCursoScreen')),
    bar: 'exit',
  },
  CaptacaoInscricaoCadastroCandidatoScreen: {
    screen: lazyScreen(() => import('../application/registration/CaptacaoInscricaoCadastroCandidatoScreen')),
    bar: 'exit',
  },
  CaptacaoInscricaoDetalheCursoScreen: {
    screen: lazyScreen(() => import('../course/CaptacaoInscricaoDetalheCursoScreen')),
    bar: 'none',
  },
  CaptacaoInscricaoPaginaInicialScreen: {
    screen: lazyScreen(() => import('../catalogue/CaptacaoInscricaoPaginaInicialScreen')),
    bar: 'exit',
  },
  CaptacaoInscricaoConcluidaSucessoScreen: {
    screen: lazyScreen(() => import('../application/success/CaptacaoInscricaoConcluidaSucessoScreen')),
    bar: 'noButtons',
  },
};
