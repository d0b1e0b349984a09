import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** All applications of one person. */
      CaptacaoAcompanhamentoListagemScreen: {data: InscricaoCaptacao[]};
      CaptacaoAcompanhamentoFinalizarMatriculaScreen: {inscricao: InscricaoCaptacao};
      CaptacaoVestibularScreen: {
        inscricao: InscricaoCaptacao;
        /** The applicant's name, used if the application has none. */
        nmCandidato?: string;
        /** Called after each answer to a request for the exam's result. */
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
    recordId: ({inscricao}) => inscricao.cdCandidato,
  },
  CaptacaoVestibularScreen: {
    screen: lazyScreen(() => import('./exam/CaptacaoVestibularScreen')),
    bar: 'none',
    recordId: ({inscricao}) => inscricao.cdCandidato,
  },
} satisfies RouteRows;
