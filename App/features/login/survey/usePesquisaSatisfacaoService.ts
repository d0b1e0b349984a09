/*
 * Offers the API's survey call to the survey screen as `salvarNps`.
 */
import {mainApi} from '@/api/main/MainApi';

export function usePesquisaSatisfacaoService() {
  const {postQuizNps} = mainApi();
  return {salvarNps: postQuizNps};
}
