import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CaptacaoAcompanhamentoListagemScreen: AnyParams;
      CaptacaoAcompanhamentoFinalizarMatriculaScreen: AnyParams;
      CaptacaoVestibularScreen: {
        inscricao: InscricaoCaptacao;
        /** Wherever the application itself has no name. */
        nmCandidato?: string;
        /** After each answer to a request for the result. */
        onAtualizarDadosVestibular?: () => Promise<unknown>;
      };
    }
  }
}

export const enrolmentRoutes = {
  CaptacaoAcompanhamentoListagemScreen: {bar: 'none'},
  CaptacaoAcompanhamentoFinalizarMatriculaScreen: {bar: 'none'},
  CaptacaoVestibularScreen: {
    screen: lazyScreen(() => import('./exam/CaptacaoVestibularScreen')),
    bar: 'none',
    registro: ({inscricao}) => inscricao.cdCandidato,
  },
} satisfies RouteRows;
