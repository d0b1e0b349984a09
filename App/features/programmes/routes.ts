/*
 * Declares the screens of the programmes area twice: as types, with the parameters each one takes,
 * and as route rows, with the component and the bar. The names are the link between the two and
 * must be spelled alike, as they are what `navigate` is called with.
 */
import type {ExperimentoLabVirtual} from '@/api/main/ambiente/cursoTypes';
import type {DisciplinaLatencia} from '@/api/main/avaliacaoTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
import type {Totais} from './psychometric/competencias';
import type {Origem} from './psychometric/notasDa';

/**
 * The imports above make this a module, which `declare global` needs. The interface merges with
 * other declarations of `RootParamList`, so each area can add its own screens.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * `undefined` means that the screen takes no parameters.
       */
      BibliotecaScreen: undefined;
      Office365Screen: undefined;
      GuiaAcademicoScreen: undefined;
      LinksExternosListPresencialScreen: undefined;
      PalvincoScreen: undefined;
      PalvincoNovoScreen: undefined;
      PalvincoDetalheScreen: undefined;
      EmpregabilidadeScreen: undefined;
      LaboratoriosScreen: undefined;
      /** `params` are posted to `url` as a form. */
      LaboratoriosWebViewScreen: {
        url: string;
        params?: Record<string, string>;
        /**
         * Only `url` is required; a caller can leave out both the form fields and the experiment.
         */
        experimento?: ExperimentoLabVirtual;
      };
      CartaviaScreen: undefined;
      PsicometricoScreen: undefined;
      /**
       * The list of subjects may be missing or null, but the averages and the origin must be
       * passed. `from` is the same value that `notasDa` uses to choose its layout, so it has to
       * fit the kind of scores in `disciplina`.
       */
      DisciplinasCursadasPsicometricoEstruturanteScreen: {
        disciplina?: DisciplinaLatencia[] | null;
        totais: Totais;
        from: Origem;
      };
    }
  }
}

/**
 * Each `import()` stands inside a function, so the module of a screen is not loaded just by
 * reading this table. The paths are written out because the bundler has to find them in the
 * source. `satisfies` checks the rows against `RouteRows` but keeps the exact screen names in the
 * type, which an annotation could widen. A new screen needs a row here and an entry in
 * `RootParamList` above.
 */
export const programmesRoutes = {
  BibliotecaScreen: {
    screen: lazyScreen(() => import('./library/BibliotecaScreen')),
    bar: 'standard',
  },
  Office365Screen: {
    screen: lazyScreen(() => import('./portals/Office365Screen')),
    bar: 'standard',
  },
  GuiaAcademicoScreen: {
    screen: lazyScreen(() => import('./portals/GuiaAcademicoScreen')),
    bar: 'standard',
  },
  LinksExternosListPresencialScreen: {
    screen: lazyScreen(() => import('./links/LinksExternosListPresencialScreen')),
    bar: 'standard',
  },
  PalvincoScreen: {
    screen: lazyScreen(() => import('./referral/PalvincoScreen')),
    bar: 'standard',
  },
  PalvincoNovoScreen: {
    screen: lazyScreen(() => import('./affiliate/PalvincoNovoScreen')),
    bar: 'standard',
  },
  PalvincoDetalheScreen: {
    screen: lazyScreen(() => import('./referral/PalvincoDetalheScreen')),
    bar: 'standard',
  },
  EmpregabilidadeScreen: {
    screen: lazyScreen(() => import('./portals/EmpregabilidadeScreen')),
    bar: 'standard',
  },
  LaboratoriosScreen: {
    screen: lazyScreen(() => import('./labs/LaboratoriosScreen')),
    bar: 'standard',
  },
  LaboratoriosWebViewScreen: {
    screen: lazyScreen(() => import('./labs/LaboratoriosWebViewScreen')),
    bar: 'standard',
  },
  CartaviaScreen: {
    screen: lazyScreen(() => import('./cartavia/CartaviaScreen')),
    bar: 'standard',
  },
  PsicometricoScreen: {
    screen: lazyScreen(() => import('./psychometric/PsicometricoScreen')),
    bar: 'standard',
  },
  DisciplinasCursadasPsicometricoEstruturanteScreen: {
    screen: lazyScreen(() => import('./psychometric/DisciplinasCursadasPsicometricoEstruturanteScreen')),
    bar: 'standard',
  },
} satisfies RouteRows;
