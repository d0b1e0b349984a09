/*
 * Holds the form that ends a day: it fixes the end time, keeps the token and the typed activities,
 * and sends the finished record. The body is built on the press and handed to
 * `useEnvioDePresenca`, together with the test that tells whether the server already has it. The
 * draft of the activities is dropped only after the sending has succeeded.
 */
import dayjs from 'dayjs';
import {useState} from 'react';

import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import {position} from '@/core/platform/phone/position';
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
  // After midnight `abertura` counts instead of `chegada`, because the shift belongs to that day.
  const [chegada] = useState(() => dayjs());
  // The later of the two times counts within one day: a view opened at 17:00 and a form reached at
  // 17:05 give 17:05. If the form is reached at 00:10 the next day, 17:00 stays, since "00:10"
  // would lie before the start of the shift.
  const termino = chegada.isAfter(abertura) && chegada.isSame(abertura, 'day') ? chegada : abertura;
  const [token, setToken] = useState('');
  const {dsAtividades, setDsAtividades, onEnviadas} = useAtividadesDigitadas(frequencia);
  const flObrigatorio = isEstagioObrigatorio(estagio);

  const onFinalizarEstagioClick = () => {
    if (flObrigatorio && !token) return avisarTokenObrigatorio();
    const hrFim = termino.format('HH:mm');
    const registro = registroDoFim({estagio, frequencia, token, dsAtividades, hrFim});
    enviar({
      // Both calls start together, and the answer is returned only when both are done. The
      // position itself is dropped.
      enviar: async () => {
        // The university requires the app to ask for the position, although this request doesn't contain it.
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
