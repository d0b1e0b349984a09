import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BibliotecaScreen: AnyParams;
      Office365Screen: AnyParams;
      GuiaAcademicoScreen: AnyParams;
      LinksExternosListPresencialScreen: AnyParams;
      PalvincoScreen: AnyParams;
      PalvincoNovoScreen: AnyParams;
      PalvincoDetalheScreen: AnyParams;
      EmpregabilidadeScreen: AnyParams;
      LaboratoriosScreen: AnyParams;
      LaboratoriosWebViewScreen: AnyParams;
      CartaviaScreen: AnyParams;
      PsicometricoScreen: AnyParams;
      DisciplinasCursadasPsicometricoEstruturanteScreen: AnyParams;
    }
  }
}

export const programmesRoutes = {
  BibliotecaScreen: {bar: 'standard'},
  Office365Screen: {bar: 'standard'},
  GuiaAcademicoScreen: {bar: 'standard'},
  LinksExternosListPresencialScreen: {bar: 'standard'},
  PalvincoScreen: {bar: 'standard'},
  PalvincoNovoScreen: {bar: 'standard'},
  PalvincoDetalheScreen: {bar: 'standard'},
  EmpregabilidadeScreen: {bar: 'standard'},
  LaboratoriosScreen: {bar: 'standard'},
  LaboratoriosWebViewScreen: {bar: 'standard'},
  CartaviaScreen: {bar: 'standard'},
  PsicometricoScreen: {bar: 'standard'},
  DisciplinasCursadasPsicometricoEstruturanteScreen: {bar: 'standard'},
} satisfies RouteRows;
