import type {Questionario} from '../../api/main/ensino/questionariosTypes';
import type {Codigo} from '../../api/types';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** A row of the scheduled exams or of the mock exams, which names the student's attempt. */
      AvaliacaoDigitalScreen: {item: {idQuestionarioAluno?: Codigo | null}};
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
  AvaliacaoDigitalScreen: {
    screen: lazyScreen(() => import('./online/AvaliacaoDigitalScreen')),
    bar: 'standard',
    registro: ({item}) => item.idQuestionarioAluno ?? undefined,
  },
  QuestionarioScreen: {
    screen: lazyScreen(() => import('./questionnaire/QuestionarioScreen')),
    bar: 'standard',
    registro: ({questionario}) => questionario.idQuestionario,
  },
  QuestaoScreen: {screen: lazyScreen(() => import('./questionnaire/QuestaoScreen')), bar: 'standard'},
} satisfies RouteRows;
