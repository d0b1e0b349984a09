import {navigationRef} from '@/core/navigation/navigate';

/** `goBack` would close another screen if the student has already left the questionnaire. */
export function voltarDoQuestionario(): void {
  if (navigationRef.getCurrentRoute()?.name === 'QuestionarioScreen') navigationRef.goBack();
}
