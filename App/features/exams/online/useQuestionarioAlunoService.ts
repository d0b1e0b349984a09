/*
 * Hands the server calls of `mainApi()` to the exam hooks under their own names.
 */
import {mainApi} from '@/api/main/MainApi';

export function useQuestionarioAlunoService() {
  // The methods are called without `api` in front, so they can't rely on `this`. The object below
  // is new on each call and would be no stable dependency for an effect.
  const api = mainApi();
  return {
    validarQuestionarioAluno: api.getValidaQuestionarioAluno,
    buscarInfoAgendamento: api.getInfoAgendamento,
    buscarFormulas: api.getFormulas,
    buscarInfoMaterial: api.getInfoMaterial,
    infoItemQuestionarioAluno: api.getInfoItemQuestionarioAluno,
    atualizarHorasSimuladoEnade: api.updateHorarioFinalSimuladoEnade,
    iniciarAvaliacao: api.iniciarAvaliacaoDigital,
    buscarEnunciadoQuestao: api.getEnunciadoQuestao,
    buscarAlternativasQuestao: api.getAlternativasQuestao,
    responderQuestionarioAlunoAvaliacao: api.postQuestionarioAlunoAvaliacao,
    finalizarAvaliacao: api.postFinalizarAvaliacao,
  };
}
