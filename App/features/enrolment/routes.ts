/*
 * Declares the parameters of three enrolment screens for the app-wide navigation types and gives
 * each screen a row with its component, loaded through a dynamic import. The global declaration
 * merges into React Navigation's `RootParamList`, so a new screen needs both an entry there and a
 * row in `enrolmentRoutes` under the same name.
 */
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CaptacaoAcompanhamentoListagemScreen: {data: InscricaoCaptacao[]};
      CaptacaoAcompanhamentoFinalizarMatriculaScreen: {inscricao: InscricaoCaptacao};
      CaptacaoVestibularScreen: {
        inscricao: InscricaoCaptacao;
        /** Used if `inscricao` contains no name. */
        nmCandidato?: string;
        onAtualizarDadosVestibular?: () => Promise<unknown>;
      };
    }
  }
}

export const enrolmentRoutes = {
  CaptacaoAcompanhamentoListagemScreen: {
    screen: lazyScreen(() => import('./list/CaptacaoAcompanhamentoListagemScreen')),
    bar: 'none',
  },
  CaptacaoAcompanhamentoFinalizarMatriculaScreen: {
    screen: lazyScreen(() => import('./timeline/CaptacaoAcompanhamentoFinalizarMatriculaScreen')),
    bar: 'none',
    // Derived from the candidate code alone, so two enrolments with the same `cdCandidato` give
    // the same id.
    recordId: ({inscricao}) => inscricao.cdCandidato,
  },
  CaptacaoVestibularScreen: {
    screen: lazyScreen(() => import('./exam/CaptacaoVestibularScreen')),
    bar: 'none',
    recordId: ({inscricao}) => inscricao.cdCandidato,
  },
} satisfies RouteRows;
