/*
 * Gathers the main API calls for practical classes under the names that the hooks use, built
 * inside `once`.
 */
import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

export const useAgendamentoAulasPraticasService = once(() => {
  const api = mainApi();
  return {
    buscarOfertas: api.getAgendamentosAulasPraticasDisponiveis,
    buscarAgendamentosDoAluno: api.getAgendamentosRealizados,
    buscarHorariosAgendamento: api.getHorariosAgendamentoAulasPraticas,
    cancelarAgendamento: api.deleteAgendamentoAulaPratica,
  };
});
