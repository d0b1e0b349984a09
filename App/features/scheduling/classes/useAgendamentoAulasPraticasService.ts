import {useMainApi} from '@/api/main/MainApi';
import {once} from '@/api/once';

export const useAgendamentoAulasPraticasService = once(() => {
  const api = useMainApi();
  return {
    buscarOfertas: api.getAgendamentosAulasPraticasDisponiveis,
    buscarAgendamentosDoAluno: api.getAgendamentosRealizados,
    buscarHorariosAgendamento: api.getHorariosAgendamentoAulasPraticas,
    realizarAgendamento: api.postAgendamentoAulasPraticas,
    realizarAlteracaoAgendamento: api.putAgendamentoAulasPraticas,
    cancelarAgendamento: api.deleteAgendamentoAulaPratica,
  };
});
