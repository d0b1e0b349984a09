import {navigationRef} from '@/core/navigation/navigate';

/**
 * Closes the questionnaire's screen after the questionnaire was finished. Does nothing if the student has already
 * left that screen, because `goBack` would then close a different one.
 */
export function voltarDoQuestionario(): void {
  if (navigationRef.getCurrentRoute()?.name === 'QuestionarioScreen') navigationRef.goBack();
}
