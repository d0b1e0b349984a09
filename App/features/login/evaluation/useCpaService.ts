import {useMainApi} from '@/api/main/MainApi';

export function useCpaService() {
  const {getParametroQuestionarioCpa} = useMainApi();
  return {getParametroQuestionario: getParametroQuestionarioCpa};
}
