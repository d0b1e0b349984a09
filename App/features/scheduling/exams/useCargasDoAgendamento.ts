import {useCallback} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useLatest} from '../../../core/hooks/useLatest';
import {dataOf} from '../../../core/http/dataOf';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import type {MudarDados} from './dadosDoAgendamento';

/** Loads the student's exams: closed, active and cancelled. A list that doesn't load stays as it was. */
export function useCargasDoAgendamento(mudar: MudarDados): () => void {
  const api = useMainApi();
  const tomarEncerrados = useLatest();
  const tomarAtivos = useLatest();
  const tomarHistorico = useLatest();

  const buscarEncerrados = useCallback(async () => {
    const isUltima = tomarEncerrados();
    mudar({flFetchingEncerrados: true});
    const lista = dataOf(await api.getAgendamentosAvaliacaoEncerradas());
    if (!isUltima()) return;
    mudar({
      flFetchingEncerrados: false,
      flFalhouEncerrados: !lista,
      ...(lista && {agendamentosEncerrados: lista}),
    });
  }, [api, mudar, tomarEncerrados]);

  const buscarAtivos = useCallback(async () => {
    const isUltima = tomarAtivos();
    mudar({flFetchingAtivos: true});
    const lista = dataOf(await api.getAgendamentosAvaliacaoAtivas());
    if (!isUltima()) return;
    mudar(({agendamentosAtivos, agendamentoSendoRealizado: emCurso}) => ({
      flFetchingAtivos: false,
      flFalhouAtivos: !lista,
      agendamentosAtivos: lista ?? agendamentosAtivos,
      agendamentos: [...(lista ?? agendamentosAtivos)],
      agendamentoSendoRealizado: lista ? lista.find(({id}) => mesmoCodigo(id, emCurso?.id)) : emCurso,
    }));
  }, [api, mudar, tomarAtivos]);

  const buscarHistorico = useCallback(async () => {
    const isUltima = tomarHistorico();
    mudar({flFetchingHistorico: true});
    const lista = dataOf(await api.getHistoricoAgendamento());
    if (isUltima()) mudar({flFetchingHistorico: false, ...(lista && {agendamentosHistoricos: lista})});
  }, [api, mudar, tomarHistorico]);

  return useCallback(() => {
    void buscarEncerrados();
    void buscarAtivos();
    void buscarHistorico();
  }, [buscarEncerrados, buscarAtivos, buscarHistorico]);
}
