import type {Questionario} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * `item` is a row from the list of scheduled exams or mock exams. It contains the id of the student's attempt.
       */
      AvaliacaoDigitalScreen: {item: {idQuestionarioAluno?: Codigo | null}};
      QuestionarioScreen: {
        /** The record of the questionnaire from the list in which the student has tapped it. */
        questionario: Questionario & {infoPrazo?: string};
        cdShortname: string;
        /** Called after the student has finished the questionnaire. */
        onFinalizarCallback?: () => void;
      };
      /**
       * The parameters tell which question is shown first. From that question the student can go on to the others.
       */
      QuestaoScreen: {cdShortname: string; idQuestionario: Codigo; idQuestao: Codigo; ordem: number};
    }
  }
}

export const examsRoutes = {
  AvaliacaoDigitalScreen: {
    screen: lazyScreen(() => import('./online/AvaliacaoDigitalScreen')),
    bar: 'standard',
    recordId: ({item}) => item.idQuestionarioAluno ?? undefined,
  },
  QuestionarioScreen: {
    screen: lazyScreen(() => import('./questionnaire/QuestionarioScreen')),
    bar: 'standard',
    recordId: ({questionario}) => questionario.idQuestionario,
  },
  QuestaoScreen: {screen: lazyScreen(() => import('./questionnaire/QuestaoScreen')), bar: 'standard'},
} satisfies RouteRows;
