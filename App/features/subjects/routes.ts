import type {Disciplina} from '../../api/main/ambiente/disciplinasTypes';
import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** `cdShortName` alone: the page looks the subject up. */
      DisciplinaScreen: {disciplina?: Partial<Disciplina>; cdShortName?: string};
      ArquivosCursoScreen: AnyParams;
      AcompanhamentoDisciplinaScreen: AnyParams;
      AvaliacaoFormativaScreen: AnyParams;
    }
  }
}

export const subjectsRoutes = {
  DisciplinaScreen: {
    screen: lazyScreen(() => import('./screen/DisciplinaScreen')),
    bar: 'standard',
    registro: ({disciplina, cdShortName}) => disciplina?.cdShortname ?? cdShortName,
  },
  ArquivosCursoScreen: {bar: 'standard'},
  AcompanhamentoDisciplinaScreen: {bar: 'standard'},
  AvaliacaoFormativaScreen: {bar: 'standard'},
} satisfies RouteRows;
