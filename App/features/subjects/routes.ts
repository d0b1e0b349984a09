import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      DisciplinaScreen: AnyParams;
      ArquivosCursoScreen: AnyParams;
      AcompanhamentoDisciplinaScreen: AnyParams;
      AvaliacaoFormativaScreen: AnyParams;
    }
  }
}

export const subjectsRoutes = {
  DisciplinaScreen: {bar: 'standard'},
  ArquivosCursoScreen: {bar: 'standard'},
  AcompanhamentoDisciplinaScreen: {bar: 'standard'},
  AvaliacaoFormativaScreen: {bar: 'standard'},
} satisfies RouteRows;
