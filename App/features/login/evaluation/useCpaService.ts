/*
 * Gives the evaluation its questionnaire request, taken from the main API.
 */
import {mainApi} from '@/api/main/MainApi';

export function useCpaService() {
  const {getParametroQuestionarioCpa} = mainApi();
  return {getParametroQuestionario: getParametroQuestionarioCpa};
}
