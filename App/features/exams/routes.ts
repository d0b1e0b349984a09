import type {Questionario} from '../../api/main/ensino/questionariosTypes';
import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AvaliacaoDigitalScreen: AnyParams;
      QuestionarioScreen: {
        questionario: Questionario;
        cdShortname: string;
        /** After a successful finish. */
        onFinalizarCallback?: () => void;
      };
      QuestaoScreen: AnyParams;
    }
  }
}

export const examsRoutes = {
  AvaliacaoDigitalScreen: {bar: 'standard'},
  QuestionarioScreen: {bar: 'standard', registro: ({questionario}) => questionario.idQuestionario},
  QuestaoScreen: {bar: 'standard'},
} satisfies RouteRows;
