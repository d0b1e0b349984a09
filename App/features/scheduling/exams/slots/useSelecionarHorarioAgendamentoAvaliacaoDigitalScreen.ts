import {useEffect, useEffectEvent} from 'react';

import type {AgendamentoAvaliacaoDigital, PoloAvaliacao} from '../../../../api/main/agendamentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import type {LoadAnswer} from '../../../../core/hooks/settle';
import {useLoad} from '../../../../core/hooks/useLoad';
import {useReloadAfterSave} from '../../../../core/hooks/useReloadAfterSave';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {montaListaHorarios} from './diasDaAvaliacao';

/** An answer without a list is none. */
const exigir = <T>(resposta: LoadAnswer<T>): LoadAnswer<T> =>
  resposta.ok && !resposta.data ? {ok: false} : resposta;

/** The study centre of the booking, or else the student's own. */
const poloInicial = ({idPolo, idPoloAluno}: AgendamentoAvaliacaoDigital, polos: readonly PoloAvaliacao[]) =>
  polos.find(polo => mesmoCodigo(polo.idPolo, idPolo || idPoloAluno));

/** The study centres that offer an exam, and the days of the one that is chosen. */
export function useSelecionarHorarioAgendamentoAvaliacaoDigitalScreen(
  agendamento: AgendamentoAvaliacaoDigital,
) {
  const api = useMainApi();
  const {idQuestionario} = agendamento;
  const {poloSelecionado: guardado, setPoloSelecionado} = useAgendamentoAvaliacaoDigitalContext();
  // One that was chosen for another exam would book that one.
  const poloSelecionado = mesmoCodigo(guardado?.idQuestionario, idQuestionario) ? guardado : undefined;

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
    // The days of one study centre never stand under the name of another.
    {manual: true, key: poloSelecionado && String(poloSelecionado.idPolo)},
  );
  useEffect(() => {
    if (poloSelecionado) void buscarHorarios(poloSelecionado.idPolo);
  }, [poloSelecionado, buscarHorarios]);
  const relerHorarios = async () => poloSelecionado && buscarHorarios(poloSelecionado.idPolo);
  // A slot that was refused may have filled up, and one whose answer got lost may be booked.
  useReloadAfterSave({fetch: relerHorarios, refresh: horarios.refresh});

  return {
    poloSelecionado,
    polos: {...polos, fetch: buscarPolos},
    horarios: {...horarios, fetch: relerHorarios},
    /** Also the one that is chosen already: its days then load again. */
    onSelecionarPolo: (polo: PoloAvaliacao | undefined) => {
      if (polo) setPoloSelecionado({...polo});
    },
  };
}
