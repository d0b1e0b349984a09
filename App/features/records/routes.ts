import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      FrequenciaScreen: AnyParams;
      HistoricoAcademicoScreen: AnyParams;
      NotasScreen: AnyParams;
      HorasProtocoladasScreen: AnyParams;
      MatrizCurricularScreen: AnyParams;
      DocumentacaoAcademicaScreen: AnyParams;
      PresencaScreen: AnyParams;
    }
  }
}

export const recordsRoutes = {
  FrequenciaScreen: {bar: 'standard'},
  HistoricoAcademicoScreen: {bar: 'standard'},
  NotasScreen: {bar: 'standard'},
  HorasProtocoladasScreen: {bar: 'standard'},
  MatrizCurricularScreen: {bar: 'standard'},
  DocumentacaoAcademicaScreen: {bar: 'standard'},
  PresencaScreen: {bar: 'standard'},
} satisfies RouteRows;
