import type {Questionario} from '../../api/main/ensino/questionariosTypes';
import type {Codigo} from '../../api/types';
import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AvaliacaoDigitalScreen: AnyParams;
      QuestionarioScreen: {
        /** As the opener's list holds it. */
        questionario: Questionario & {infoPrazo?: string};
        cdShortname: string;
        /** After a successful finish. */
        onFinalizarCallback?: () => void;
      };
      /** The question shown first. */
      QuestaoScreen: {cdShortname: string; idQuestionario: Codigo; idQuestao: Codigo; ordem: number};
    }
  }
}

export const examsRoutes = {
  AvaliacaoDigitalScreen: {bar: 'standard'},
  QuestionarioScreen: {
    screen: lazyScreen(() => import('./questionnaire/QuestionarioScreen')),
    bar: 'standard',
    registro: ({questionario}) => questionario.idQuestionario,
  },
  QuestaoScreen: {screen: lazyScreen(() => import('./questionnaire/QuestaoScreen')), bar: 'standard'},
} satisfies RouteRows;
