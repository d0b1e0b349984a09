import {useEffect, useEffectEvent} from 'react';

import type {AgendamentoAvaliacaoDigital, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {isSameId} from '@/core/texts/isSameId';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {montaListaHorarios} from './diasDaAvaliacao';

/** Treats a successful answer that contains no list as a failure. */
const exigir = <T>(resposta: LoadAnswer<T>): LoadAnswer<T> =>
  resposta.ok && !resposta.data ? {ok: false} : resposta;

/** The study centre that is chosen at first: that of the present booking, or else the student's own. */
const poloInicial = ({idPolo, idPoloAluno}: AgendamentoAvaliacaoDigital, polos: readonly PoloAvaliacao[]) =>
  polos.find(polo => isSameId(polo.idPolo, idPolo || idPoloAluno));

/** Loads the study centres that offer an exam, and the days on which the chosen study centre offers it. */
export function useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen(
  agendamento: AgendamentoAvaliacaoDigital,
) {
  const api = mainApi();
  const {idQuestionario} = agendamento;
  const {poloSelecionado: guardado, setPoloSelecionado} = useAgendamentoAvaliacaoDigitalContext();
  // Ignores a study centre that was chosen for another exam. Its record contains the id of that exam, which would be
  // booked instead.
  const poloSelecionado = isSameId(guardado?.idQuestionario, idQuestionario) ? guardado : undefined;

  const polos = useLoad(async () => exigir(await api.getAgendamentoPolos(idQuestionario)), {manual: true});
  const buscarPolos = async () => {
    const lista = await polos.fetch();
    if (!lista) return;
    const polo = poloInicial(agendamento, lista);
    setPoloSelecionado(polo && {...polo});
  };
  const aoAbrir = useEffectEvent(() => void buscarPolos());
  useEffect(() => aoAbrir(), [idQuestionario]);

  const {fetch: buscarHorarios, ...horarios} = useLoad(
    async (idPolo: PoloAvaliacao['idPolo']) => {
      const resposta = exigir(await api.getHorariosDisponiveisAgendamentoPolo(idPolo, idQuestionario));
      return resposta.ok ? {ok: true as const, data: montaListaHorarios(resposta.data ?? [])} : resposta;
    },
    // The key hides the days of the previous study centre as soon as the student chooses another one.
    {manual: true, key: poloSelecionado && String(poloSelecionado.idPolo)},
  );
  useEffect(() => {
    if (poloSelecionado) void buscarHorarios(poloSelecionado.idPolo);
  }, [poloSelecionado, buscarHorarios]);
  const relerHorarios = async () => poloSelecionado && buscarHorarios(poloSelecionado.idPolo);
  // Loads the slots again after every try to book one. If the server has refused, the slot may have filled up; if the
  // answer got lost, the slot may be booked.
  useReloadAfterSave({fetch: relerHorarios, refresh: horarios.refresh});

  return {
    poloSelecionado,
    polos: {...polos, fetch: buscarPolos},
    horarios: {...horarios, fetch: relerHorarios},
    /** Loads the days of the chosen study centre, even if it was already chosen. */
    onSelecionarPolo: (polo: PoloAvaliacao | undefined) => {
      if (polo) setPoloSelecionado({...polo});
    },
  };
}
