import {mainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

export const useAgendamentoAulasPraticasService = once(() => {
  const api = mainApi();
  return {
    buscarOfertas: api.getAgendamentosAulasPraticasDisponiveis,
    buscarAgendamentosDoAluno: api.getAgendamentosRealizados,
    buscarHorariosAgendamento: api.getHorariosAgendamentoAulasPraticas,
    realizarAgendamento: api.postAgendamentoAulasPraticas,
    realizarAlteracaoAgendamento: api.putAgendamentoAulasPraticas,
    cancelarAgendamento: api.deleteAgendamentoAulaPratica,
  };
});
