import type {Dayjs} from 'dayjs';
import {useState} from 'react';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import {position} from '../../../core/platform/phone/position';
import {useEstagioService} from '../useEstagioService';
import type {LancarPresencaProps} from './lancarPresencaProps';
import {isEstagioObrigatorio, isFinalizada, registroDoFim} from './registroDePresenca';
import {useEnvioDePresenca} from './useEnvioDePresenca';

export interface FinalizarEstagioProps extends LancarPresencaProps {
  frequencia: FrequenciaEstagio;
  /** When the student came here: the end of his day. */
  abertura: Dayjs;
}

export function useFinalizarEstagioComponentState({frequencia, abertura, ...props}: FinalizarEstagioProps) {
  const {estagio} = props;
  const {finalizarFrequencia} = useEstagioService();
  const {enviar, flEnviando, avisarTokenObrigatorio} = useEnvioDePresenca(props);
  const [token, setToken] = useState('');
  const [dsAtividades, setDsAtividades] = useState<string>();
  const flObrigatorio = isEstagioObrigatorio(estagio);

  const onFinalizarEstagioClick = () => {
    if (flObrigatorio && !token) return avisarTokenObrigatorio();
    const hrFim = abertura.format('HH:mm');
    const registro = registroDoFim({estagio, frequencia, token, dsAtividades, hrFim});
    enviar({
      enviar: async () => {
        await position.current();
        return finalizarFrequencia(registro);
      },
      chegou: isFinalizada,
      dsSucesso: 'Frequência registrada!',
    });
  };
  return {
    flObrigatorio,
    token,
    setToken,
    dsAtividades,
    setDsAtividades,
    flInserindo: flEnviando,
    onFinalizarEstagioClick,
  };
}
