/*
 * Loads the three lists of exams: closed, active and history. Each loader marks its list as
 * loading unless the load is unseen, asks the server, drops the answer if a newer request has
 * started, and stores the rest through `mudar`. The lists load side by side and fail separately,
 * so one failure leaves the other two usable. A failed load keeps the old list.
 */
import {useCallback, useMemo} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLatest} from '@/core/hooks/useLatest';
import type {Reloadable} from '@/core/hooks/useReloadAfterSave';
import {dataOf} from '@/core/http/dataOf';
import {saysNone} from '@/core/http/saysNone';
import {isSameId} from '@/core/texts/isSameId';
import type {MudarDados} from './dadosDoAgendamento';
import {ditoDosAgendamentos} from './ditoDosAgendamentos';

export interface CargasDoAgendamento extends Reloadable {
  refreshAtivos: () => Promise<void>;
}

export function useCargasDoAgendamento(mudar: MudarDados): CargasDoAgendamento {
  const api = mainApi();
  // One counter for each list: with a shared one, starting the second load would make the first
  // answer look outdated.
  const tomarEncerrados = useLatest();
  const tomarAtivos = useLatest();
  const tomarHistorico = useLatest();

  const buscarEncerrados = useCallback(
    async (isUnseen: boolean) => {
      // Must be taken before the wait, so that requests are ranked by when they started and not by
      // when they were answered.
      const isUltima = tomarEncerrados();
      if (!isUnseen) mudar({flFetchingEncerrados: true});
      const lista = dataOf(await api.getAgendamentosAvaliacaoEncerradas());
      if (!isUltima()) return;
      // An unseen load that fails reports nothing new: with both flags false, the failure stays
      // false. If it overtook a visible load, `flFetchingEncerrados` is still true, so its failure
      // does count, and the loading mark is cleared in place of the dropped answer.
      mudar(({flFetchingEncerrados, flFalhouEncerrados}) => ({
        flFetchingEncerrados: false,
        flFalhouEncerrados: !lista && (flFetchingEncerrados || flFalhouEncerrados),
        ...(lista && {agendamentosEncerrados: lista}),
      }));
    },
    [api, mudar, tomarEncerrados],
  );

  const buscarAtivos = useCallback(
    async (isUnseen: boolean) => {
      const isUltima = tomarAtivos();
      if (!isUnseen) mudar({flFetchingAtivos: true});
      const lida = dataOf(await api.getAgendamentosAvaliacaoAtivas());
      if (!isUltima()) return;
      // The server's list is adjusted by what this app has noted about bookings and cancellations.
      const lista = lida && ditoDosAgendamentos.sobre(lida);
      // The exam in progress is replaced by its entry in the new list, and cleared if it is no
      // longer there. Without a new list it stays as it was.
      mudar(({agendamentosAtivos, agendamentoSendoRealizado: emCurso, flFetchingAtivos, flFalhouAtivos}) => ({
        flFetchingAtivos: false,
        flFalhouAtivos: !lista && (flFetchingAtivos || flFalhouAtivos),
        agendamentosAtivos: lista ?? agendamentosAtivos,
        agendamentoSendoRealizado: lista ? lista.find(({id}) => isSameId(id, emCurso?.id)) : emCurso,
      }));
    },
    [api, mudar, tomarAtivos],
  );

  const buscarHistorico = useCallback(
    async (isUnseen: boolean) => {
      const isUltima = tomarHistorico();
      if (!isUnseen) mudar({flFetchingHistorico: true});
      const resposta = await api.getHistoricoAgendamento();
      // An answer that says there is no history counts as an empty list, not as a failure.
      const lista = saysNone(resposta) ? [] : dataOf(resposta);
      if (!isUltima()) return;
      mudar(({flFetchingHistorico, flFalhouHistorico}) => ({
        flFetchingHistorico: false,
        flFalhouHistorico: !lista && (flFetchingHistorico || flFalhouHistorico),
        ...(lista && {agendamentosHistoricos: lista}),
      }));
    },
    [api, mudar, tomarHistorico],
  );

  // Keeps the same functions between renders as long as the loaders are the same, so that hooks
  // depending on them don't start over.
  return useMemo(() => {
    const buscar = (isUnseen: boolean) =>
      Promise.all([buscarEncerrados(isUnseen), buscarAtivos(isUnseen), buscarHistorico(isUnseen)]);
    return {
      fetch: () => buscar(false),
      refresh: () => buscar(true),
      refreshAtivos: () => buscarAtivos(true),
    };
  }, [buscarEncerrados, buscarAtivos, buscarHistorico]);
}
