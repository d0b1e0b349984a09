import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CaptacaoAcompanhamentoListagemScreen: AnyParams;
      CaptacaoAcompanhamentoFinalizarMatriculaScreen: AnyParams;
      CaptacaoVestibularScreen: AnyParams;
    }
  }
}

export const enrolmentRoutes = {
  CaptacaoAcompanhamentoListagemScreen: {bar: 'none'},
  CaptacaoAcompanhamentoFinalizarMatriculaScreen: {bar: 'none'},
  CaptacaoVestibularScreen: {bar: 'none'},
} satisfies RouteRows;
