import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AvaliacaoDigitalScreen: AnyParams;
      QuestionarioScreen: AnyParams;
      QuestaoScreen: AnyParams;
    }
  }
}

export const examsRoutes = {
  AvaliacaoDigitalScreen: {bar: 'standard'},
  QuestionarioScreen: {bar: 'standard'},
  QuestaoScreen: {bar: 'standard'},
} satisfies RouteRows;
