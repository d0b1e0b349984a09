/*
 * Holds the form that starts a day: it fixes the start time, keeps the token, and sends the first
 * record of the day. The position and the kind of address come from outside and enter the body as
 * they are at the moment of the press. The sending itself, with its notices, is left to
 * `useEnvioDePresenca`.
 */
import dayjs from 'dayjs';
import {useState} from 'react';

import {isEstagioObrigatorio} from '../contratoDoEstagio';
import {useEstagioService} from '../useEstagioService';
import type {PassoProps} from './lancarPresencaProps';
import {registroDeInicio, type TipoEndereco} from './registroDePresenca';
import {useEnvioDePresenca} from './useEnvioDePresenca';

export interface IniciarEstagioProps extends PassoProps {
  tipoEndereco: TipoEndereco;
}

export function useIniciarEstagioComponentState({tipoEndereco, ...props}: IniciarEstagioProps) {
  const {estagio, coordenadas, abertura, flLocalizando} = props;
  const {salvarFrequencia} = useEstagioService();
  const {enviar, flEnviando, avisarTokenObrigatorio} = useEnvioDePresenca(props);
  // The time on the screen is sent as the start time, however long the student takes to confirm it.
  const [chegada] = useState(() => dayjs());
  // `abertura` can move forward when the student returns to the app. Reached at 08:02 and reopened
  // at 08:30, the form shows and sends 08:30.
  const dataHoraAtual = abertura.isAfter(chegada) ? abertura : chegada;
  const [token, setToken] = useState('');
  const flObrigatorio = isEstagioObrigatorio(estagio);

  const onIniciarEstagioPress = () => {
    if (flObrigatorio && !token) return avisarTokenObrigatorio();
    const hrInicio = dataHoraAtual.format('HH:mm');
    const registro = registroDeInicio({estagio, coordenadas, tipoEndereco, token, hrInicio});
    enviar({
      enviar: () => salvarFrequencia(registro),
      // Any record of the day proves that the start has arrived, as it need not be finished yet.
      chegou: frequencia => frequencia !== undefined,
      dsSucesso: 'Sua presença foi realizada com sucesso!',
    });
  };
  return {
    dataHoraAtual,
    flObrigatorio,
    token,
    setToken,
    flInserindo: flEnviando || flLocalizando,
    onIniciarEstagioPress,
  };
}
