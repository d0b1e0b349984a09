import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {atMost} from '@/core/basics/atMost';
import {isSameId} from '@/core/texts/isSameId';

const ESPERA = 15_000;

/** Null if the exam is no longer active, undefined if the active exams can't be loaded. */
export function useSituacaoDoExame() {
  const api = mainApi();
  return async ({
    id,
  }: AgendamentoAvaliacaoDigital): Promise<AgendamentoAvaliacaoDigital | null | undefined> => {
    const resposta = await atMost(ESPERA, api.getAgendamentosAvaliacaoAtivas());
    if (!resposta?.ok) return undefined;
    return resposta.data?.find(exame => isSameId(exame.id, id)) ?? null;
  };
}
