/*
 * Loads one exam question, its text and its options, as a single result. The hook is bound to one
 * attempt, and `manual` leaves the start of each load to the caller, who passes the question's id
 * to `fetch`.
 */
import type {AlternativaQuestaoAluno} from '@/api/main/avaliacaoTypes';
import type {Codigo} from '@/api/types';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useQuestionarioAlunoService} from './useQuestionarioAlunoService';

interface QuestaoEmAndamento {
  idQuestionarioAlunoItem: Codigo;
  dsEnunciado?: string;
  alternativas: readonly AlternativaQuestaoAluno[];
}

export function useCargaDaQuestao(idQuestionarioAluno: Codigo) {
  const {buscarEnunciadoQuestao, buscarAlternativasQuestao} = useQuestionarioAlunoService();
  return useLoad(
    async (idQuestionarioAlunoItem: Codigo): Promise<LoadAnswer<QuestaoEmAndamento>> => {
      const [enunciado, alternativas] = await Promise.all([
        buscarEnunciadoQuestao(idQuestionarioAluno, idQuestionarioAlunoItem),
        buscarAlternativasQuestao(idQuestionarioAluno, idQuestionarioAlunoItem),
      ]);
      // Half a question counts as a failed load. An empty list of options still passes, since `[]`
      // is truthy.
      if (!enunciado.ok || !enunciado.data || !alternativas.ok || !alternativas.data) return {ok: false};
      const {dsEnunciado} = enunciado.data;
      // The id goes along so that callers can tell which question the data belongs to.
      return {ok: true, data: {idQuestionarioAlunoItem, dsEnunciado, alternativas: alternativas.data}};
    },
    {manual: true},
  );
}
