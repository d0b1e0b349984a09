import {useEffect, useEffectEvent, useLayoutEffect} from 'react';

import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {useOnTop} from '@/core/hooks/useOnTop';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';

/**
 * Opens the screen with the available days of the exam that the student wants to book. Choices made for an earlier
 * exam are cleared first.
 */
export function useInicioDoAgendamento(
  navigation: ScreenProps<'AgendamentoAvaliacaoDigitalScreen'>['navigation'],
) {
  const {agendamentoSendoRealizado, setAgendamentoSendoRealizado, setPoloSelecionado} =
    useAgendamentoAvaliacaoDigitalContext();
  const isOnTop = useOnTop();

  const limparEscolha = useEffectEvent(() => {
    setAgendamentoSendoRealizado(undefined);
    setPoloSelecionado(undefined);
  });
  useLayoutEffect(() => {
    limparEscolha();
    // Also clears the choice when the student leaves the list. This is done in `beforeRemove` and not when the list
    // unmounts. If the student opens the list again quickly, the old list unmounts only after the new one has opened,
    // and would clear a choice made there.
    return navigation.addListener('beforeRemove', () => limparEscolha());
  }, [navigation]);

  const escolherHorario = useEffectEvent((agendamento: AgendamentoAvaliacaoDigital) => {
    // Ignores the chosen exam if this list isn't visible. The list can be open twice, and only the visible list may
    // open the next screen.
    if (!isOnTop()) return;
    setAgendamentoSendoRealizado(undefined);
    navigate('SelecionarHorarioAgendamentoAvaliacaoDigitalScreen', {agendamento: {...agendamento}});
  });
  useEffect(() => {
    if (agendamentoSendoRealizado) escolherHorario(agendamentoSendoRealizado);
  }, [agendamentoSendoRealizado]);

  return (agendamento: AgendamentoAvaliacaoDigital) => setAgendamentoSendoRealizado({...agendamento});
}
