import {useMainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

export const useAmbientacaoPresencialService = once(() => {
  const api = useMainApi();
  return {
    buscarTiposAgendamentos: api.getListaTiposAgendamentosAmbientacaoPresencial,
    buscarTurmas: api.getAmbientacaoPresencialTurmasAbertas,
    buscarAgendamentos: api.getAmbientacaoPresencialHistoricoAgendamentos,
    buscarQuantidadeVagasEmAberto: api.getAmbientacaoPresencialVagasAbertas,
    agendar: api.postAmbientacaoPresencialAgendar,
    remover: api.deleteAmbientacaoPresencialAgendar,
  };
});
