import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {callQueue} from '@/core/basics/callQueue';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import type {ApiResponse} from '@/core/http/types';

/**
 * Turns an answer without a list into a failure, even if the server has sent nothing at all. Only an empty list may
 * tell the student that there is nothing new.
 */
const comLista =
  (failureText: string) =>
  <T>(answer: ApiResponse<T[]>): LoadAnswer<T[]> => {
    const flOutraCoisa = answer.ok ? !answer.data : answer.problem === 'UNEXPECTED_ANSWER';
    return flOutraCoisa ? {ok: false, failureText} : answer;
  };

/** Loads the events of the study plan and the activities that are still to do, one request after the other. */
export function useNotificacoesScreenState() {
  const {getNotificacoesEventos, getNotificacoesAtividades} = mainApi();
  const [naFila] = useState(callQueue);
  const eventos = useLoad(() =>
    naFila(getNotificacoesEventos).then(comLista('Não foi possível carregar as notificações.')),
  );
  const atividades = useLoad(() =>
    naFila(getNotificacoesAtividades).then(comLista('Não foi possível carregar as atividades.')),
  );

  const fetch = () => Promise.all([eventos.fetch(), atividades.fetch()]);
  // Loads both lists again after the student has saved something in the app, such as an answer or a booking, because
  // that activity may then be done.
  useReloadAfterSave({fetch, refresh: () => Promise.all([eventos.refresh(), atividades.refresh()])});
  return {notificacoes: {...eventos, fetch}, atividades: {...atividades, fetch}};
}
