import {useMainApi} from '@/api/main/MainApi';

export function usePesquisaSatisfacaoService() {
  const {postQuizNps} = useMainApi();
  return {salvarNps: postQuizNps};
}
