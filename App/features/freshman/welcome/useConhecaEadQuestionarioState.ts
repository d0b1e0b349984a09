/*
 * Loads the activities of a short name in two steps, first the questionnaires and then their
 * statuses, and merges both into one list for the screen.
 */
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {navigate} from '@/core/navigation/navigate';
import {
  type AtividadeAvaliativa,
  AtividadesAvaliativasService as service,
} from '@/features/exams/public/AtividadesAvaliativasService';

async function buscarAtividades(cdShortname: string): Promise<LoadAnswer<AtividadeAvaliativa[]>> {
  const lista = await service.buscarQuestionarios(cdShortname);
  const questionarios = (lista.ok && lista.data) || [];
  // Needs the list from the call before, so the two can't run side by side.
  const situacoes = await service.buscarStatusQuestionarios(questionarios);
  // One failed answer fails the whole load, so the list isn't shown when its statuses couldn't be
  // fetched.
  if (!lista.ok || !situacoes.ok) return {ok: false};
  return {ok: true, data: service.montarDadosQuestionarios(questionarios, situacoes.data ?? [])};
}

export function useConhecaEadQuestionarioState(cdShortname: string) {
  const atividades = useLoad(() => buscarAtividades(cdShortname), {key: cdShortname});
  // A visible load would also remove the web page above the activities, which would then load again.
  useReloadAfterSave({fetch: atividades.refresh, refresh: atividades.refresh});
  return {
    atividades,
    onQuestionarioPress: (questionario: AtividadeAvaliativa) =>
      navigate('QuestionarioScreen', {questionario, cdShortname}),
  };
}
