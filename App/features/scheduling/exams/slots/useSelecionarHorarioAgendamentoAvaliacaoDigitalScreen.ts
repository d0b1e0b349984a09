/*
 * Loads the study centres of an exam, selects one and loads the days on offer there. The selection
 * lives in the shared context, and an effect reloads the days whenever it becomes a new object;
 * that is why centres are copied before they are stored. A save elsewhere reloads the days of the
 * same centre.
 */
import {useEffect, useEffectEvent} from 'react';

import type {AgendamentoAvaliacaoDigital, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {isSameId} from '@/core/texts/isSameId';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {montaListaHorarios} from './diasDaAvaliacao';

/**
 * A successful answer without data counts as a failure, so the screen can report it. An empty list
 * is still data and passes.
 */
const exigir = <T>(resposta: LoadAnswer<T>): LoadAnswer<T> =>
  resposta.ok && !resposta.data ? {ok: false} : resposta;

/**
 * Prefers the centre of the exam over that of the student: with `idPolo` null and `idPoloAluno` 7,
 * centre 7 is looked for. The result is undefined if the list doesn't contain it.
 */
const poloInicial = ({idPolo, idPoloAluno}: AgendamentoAvaliacaoDigital, polos: readonly PoloAvaliacao[]) =>
  polos.find(polo => isSameId(polo.idPolo, idPolo || idPoloAluno));

export function useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen(
  agendamento: AgendamentoAvaliacaoDigital,
) {
  const api = mainApi();
  const {idQuestionario} = agendamento;
  const {poloSelecionado: guardado, setPoloSelecionado} = useAgendamentoAvaliacaoDigitalContext();
  // A study centre chosen for another exam contains the id of that exam, which would be booked instead.
  const poloSelecionado = isSameId(guardado?.idQuestionario, idQuestionario) ? guardado : undefined;

  const polos = useLoad(async () => exigir(await api.getAgendamentoPolos(idQuestionario)), {manual: true});
  const buscarPolos = async () => {
    const lista = await polos.fetch();
    // Without a list the earlier selection stays as it is.
    if (!lista) return;
    const polo = poloInicial(agendamento, lista);
    setPoloSelecionado(polo && {...polo});
  };
  // Reads the latest `agendamento` without making it a dependency, so a new object for the same
  // exam doesn't load the centres again and reset the student's choice.
  const aoAbrir = useEffectEvent(() => void buscarPolos());
  useEffect(() => aoAbrir(), [idQuestionario]);

  const {fetch: buscarHorarios, ...horarios} = useLoad(
    async (idPolo: PoloAvaliacao['idPolo']) => {
      // The raw slots are checked before they are grouped, because grouping would turn a missing
      // list into an empty one and hide the failure.
      const resposta = exigir(await api.getHorariosDisponiveisAgendamentoPolo(idPolo, idQuestionario));
      return resposta.ok ? {ok: true as const, data: montaListaHorarios(resposta.data ?? [])} : resposta;
    },
    {manual: true, key: poloSelecionado && String(poloSelecionado.idPolo)},
  );
  useEffect(() => {
    if (poloSelecionado) void buscarHorarios(poloSelecionado.idPolo);
  }, [poloSelecionado, buscarHorarios]);
  // Does nothing while no centre is selected.
  const relerHorarios = async () => poloSelecionado && buscarHorarios(poloSelecionado.idPolo);
  useReloadAfterSave({fetch: relerHorarios, refresh: horarios.refresh});

  return {
    poloSelecionado,
    polos: {...polos, fetch: buscarPolos},
    horarios: {...horarios, fetch: relerHorarios},
    /** Copied, so that the days also load again for the same study centre. */
    onSelecionarPolo: (polo: PoloAvaliacao | undefined) => {
      // Clearing the field sends undefined, which is ignored: the last centre stays selected.
      if (polo) setPoloSelecionado({...polo});
    },
  };
}
