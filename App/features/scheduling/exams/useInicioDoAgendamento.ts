import {useEffect, useEffectEvent, useLayoutEffect} from 'react';

import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {useOnTop} from '@/core/hooks/useOnTop';
import {navigate} from '@/core/navigation/navigate';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';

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
    // Not on unmount: a list that is left and reopened quickly would clear the choice made in the new one.
    return navigation.addListener('beforeRemove', () => limparEscolha());
  }, [navigation]);

  const escolherHorario = useEffectEvent((agendamento: AgendamentoAvaliacaoDigital) => {
    // The list can be open twice, and only the visible one may open the next screen.
    if (!isOnTop()) return;
    setAgendamentoSendoRealizado(undefined);
    navigate('SelecionarHorarioAgendamentoAvaliacaoDigitalScreen', {agendamento: {...agendamento}});
  });
  useEffect(() => {
    if (agendamentoSendoRealizado) escolherHorario(agendamentoSendoRealizado);
  }, [agendamentoSendoRealizado]);

  return (agendamento: AgendamentoAvaliacaoDigital) => setAgendamentoSendoRealizado({...agendamento});
}
