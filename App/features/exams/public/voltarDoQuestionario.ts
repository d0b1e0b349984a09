import {navigationRef} from '../../../core/navigation/navigate';

/**
 * Back to whoever opened the questionnaire, once it is finished. A student who has left it early must not lose the page
 * below it too.
 */
export function voltarDoQuestionario(): void {
  if (navigationRef.getCurrentRoute()?.name === 'QuestionarioScreen') navigationRef.goBack();
}
