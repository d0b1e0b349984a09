import dayjs from 'dayjs';
import {useState} from 'react';

import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import {registrosEmCurso} from '../../../core/hooks/registrosEmCurso';
import {useLoad} from '../../../core/hooks/useLoad';
import type {TipoEndereco} from './registroDePresenca';
import {chaveDoDia} from './useEnvioDePresenca';
import {useFrequenciaDoDia} from './useFrequenciaDoDia';

export function useEstagioLancarPresencaComponentState(estagio: EstagioAluno) {
  const buscarDia = useFrequenciaDoDia(estagio);
  const hoje = useLoad(async () => {
    await registrosEmCurso.fim(chaveDoDia(estagio));
    return buscarDia();
  });
  const [abertura] = useState(() => dayjs());
  const [tipoEndereco, setTipoEndereco] = useState<TipoEndereco>();
  return {hoje, abertura, tipoEndereco, setTipoEndereco};
}
