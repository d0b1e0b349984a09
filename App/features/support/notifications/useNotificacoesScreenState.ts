/*
 * Loads the two lists of the notifications screen through one queue and reloads them together. An
 * answer without a list becomes a failure with a text of its own, so the screen doesn't report it
 * as nothing new.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {callQueue} from '@/core/basics/callQueue';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import type {ApiResponse} from '@/core/http/types';

/** Only an empty list means that there is nothing new, not a missing one. */
const comLista =
  (failureText: string) =>
  <T>(answer: ApiResponse<T[]>): LoadAnswer<T[]> => {
    // Other failures pass through unchanged and keep their own problem.
    const flOutraCoisa = answer.ok ? !answer.data : answer.problem === 'UNEXPECTED_ANSWER';
    return flOutraCoisa ? {ok: false, failureText} : answer;
  };

export function useNotificacoesScreenState() {
  const {getNotificacoesEventos, getNotificacoesAtividades} = mainApi();
  // React calls callQueue on mounting, so both loads share one queue across renders.
  const [naFila] = useState(callQueue);
  const eventos = useLoad(() =>
    naFila(getNotificacoesEventos).then(comLista('Não foi possível carregar as notificações.')),
  );
  const atividades = useLoad(() =>
    naFila(getNotificacoesAtividades).then(comLista('Não foi possível carregar as atividades.')),
  );

  // Replaces the fetch of each list, so trying again on one tab also loads the other.
  const fetch = () => Promise.all([eventos.fetch(), atividades.fetch()]);
  useReloadAfterSave({fetch, refresh: () => Promise.all([eventos.refresh(), atividades.refresh()])});
  return {notificacoes: {...eventos, fetch}, atividades: {...atividades, fetch}};
}
