/*
 * Gives the orientation hooks their requests under local names. The API object is fetched when the
 * function runs, not on import, and its methods are handed on detached, so they can't rely on
 * `this`.
 */
import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

export const useAmbientacaoPresencialService = once(() => {
  const api = mainApi();
  return {
    buscarTiposAgendamentos: api.getListaTiposAgendamentosAmbientacaoPresencial,
    buscarTurmas: api.getAmbientacaoPresencialTurmasAbertas,
    buscarAgendamentos: api.getAmbientacaoPresencialHistoricoAgendamentos,
    buscarQuantidadeVagasEmAberto: api.getAmbientacaoPresencialVagasAbertas,
    agendar: api.postAmbientacaoPresencialAgendar,
    remover: api.deleteAmbientacaoPresencialAgendar,
  };
});
