import {useEffect, useEffectEvent, useLayoutEffect} from 'react';

import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {navigate} from '../../../core/navigation/navigate';
import type {ScreenProps} from '../../../core/navigation/routeTypes';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';

/** Leads from the list to the days of the exam that is to be booked. Nothing of an earlier choice comes along. */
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
    // Not when the list is taken down: by then the next one may be in use.
    return navigation.addListener('beforeRemove', () => limparEscolha());
  }, [navigation]);

  const escolherHorario = useEffectEvent((agendamento: AgendamentoAvaliacaoDigital) => {
    // A list further down sees the record too.
    if (!isOnTop()) return;
    setAgendamentoSendoRealizado(undefined);
    navigate('SelecionarHorarioAgendamentoAvaliacaoDigitalScreen', {agendamento: {...agendamento}});
  });
  useEffect(() => {
    if (agendamentoSendoRealizado) escolherHorario(agendamentoSendoRealizado);
  }, [agendamentoSendoRealizado]);

  return (agendamento: AgendamentoAvaliacaoDigital) => setAgendamentoSendoRealizado({...agendamento});
}
