import dayjs from 'dayjs';
import {useState} from 'react';

import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {registrosEmCurso} from '../../../core/hooks/registrosEmCurso';
import {useLoad} from '../../../core/hooks/useLoad';
import type {TipoEndereco} from './registroDePresenca';
import {chaveDoDia} from './useEnvioDePresenca';
import {useFrequenciaDeHoje} from './useFrequenciaDeHoje';

export function useEstagioLancarPresencaComponentState(estagio: EstagioAluno) {
  const buscarHoje = useFrequenciaDeHoje(estagio);
  const hoje = useLoad(async () => {
    await registrosEmCurso.fim(chaveDoDia(estagio));
    return buscarHoje();
  });
  const [abertura] = useState(() => dayjs());
  const [tipoEndereco, setTipoEndereco] = useState<TipoEndereco>();
  return {hoje, abertura, tipoEndereco, setTipoEndereco};
}
