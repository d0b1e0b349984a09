import dayjs from 'dayjs';
import {useState} from 'react';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import {position} from '../../../core/platform/phone/position';
import {isEstagioObrigatorio} from '../contratoDoEstagio';
import {useEstagioService} from '../useEstagioService';
import type {PassoProps} from './lancarPresencaProps';
import {isFinalizada, registroDoFim} from './registroDePresenca';
import {useAtividadesDigitadas} from './useAtividadesDigitadas';
import {useEnvioDePresenca} from './useEnvioDePresenca';

export interface FinalizarEstagioProps extends PassoProps {
  frequencia: FrequenciaEstagio;
}

export function useFinalizarEstagioComponentState({frequencia, ...props}: FinalizarEstagioProps) {
  const {estagio, abertura} = props;
  const {finalizarFrequencia} = useEstagioService();
  const {enviar, flEnviando, avisarTokenObrigatorio} = useEnvioDePresenca(props);
  // A start can be in doubt for hours before this step appears. Past midnight the day of the shift is over.
  const [chegada] = useState(() => dayjs());
  const termino = chegada.isAfter(abertura) && chegada.isSame(abertura, 'day') ? chegada : abertura;
  const [token, setToken] = useState('');
  const {dsAtividades, setDsAtividades, onEnviadas} = useAtividadesDigitadas(frequencia);
  const flObrigatorio = isEstagioObrigatorio(estagio);

  const onFinalizarEstagioClick = () => {
    if (flObrigatorio && !token) return avisarTokenObrigatorio();
    const hrFim = termino.format('HH:mm');
    const registro = registroDoFim({estagio, frequencia, token, dsAtividades, hrFim});
    enviar({
      enviar: async () => {
        // Sent at once: whoever puts his phone away after the tap would keep it back until the position came.
        const [answer] = await Promise.all([finalizarFrequencia(registro), position.current()]);
        return answer;
      },
      chegou: isFinalizada,
      dia: abertura,
      onEnviado: onEnviadas,
      dsSucesso: 'Frequência registrada!',
    });
  };
  return {
    termino,
    flObrigatorio,
    token,
    setToken,
    dsAtividades,
    setDsAtividades,
    flInserindo: flEnviando,
    onFinalizarEstagioClick,
  };
}
