import {useMainApi} from '@/api/main/MainApi';

export function useMensageriaService() {
  const {listarMensagens} = useMainApi();
  return {listarMensagens};
}
