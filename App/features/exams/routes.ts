/*
 * Describes the exam screens to the navigation: the params that each one takes and the row that
 * imports its component on demand. A screen has the same name in both places.
 */
import type {Questionario} from '@/api/main/ensino/questionariosTypes';
import type {Codigo} from '@/api/types';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

/**
 * Merged into React Navigation's global param list, which is what lets typed navigation check
 * these params.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AvaliacaoDigitalScreen: {item: {idQuestionarioAluno?: Codigo | null}};
      QuestionarioScreen: {
        questionario: Questionario & {infoPrazo?: string};
        cdShortname: string;
        onFinalizarCallback?: () => void;
      };
      QuestaoScreen: {cdShortname: string; idQuestionario: Codigo; idQuestao: Codigo; ordem: number};
    }
  }
}

export const examsRoutes = {
  AvaliacaoDigitalScreen: {
    screen: lazyScreen(() => import('./online/AvaliacaoDigitalScreen')),
    bar: 'standard',
    // The id may be null or absent; both become undefined.
    recordId: ({item}) => item.idQuestionarioAluno ?? undefined,
  },
  QuestionarioScreen: {
    screen: lazyScreen(() => import('./questionnaire/QuestionarioScreen')),
    bar: 'standard',
    // Here the id comes from inside the whole questionnaire that is passed as a param.
    recordId: ({questionario}) => questionario.idQuestionario,
  },
  QuestaoScreen: {screen: lazyScreen(() => import('./questionnaire/QuestaoScreen')), bar: 'standard'},
} satisfies RouteRows;
