import dayjs from 'dayjs';
import {useState} from 'react';

import {operations} from '../../../core/hooks/operations';
import {useLoad} from '../../../core/hooks/useLoad';
import {useOnReturn} from '../../../core/hooks/useOnReturn';
import {useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import type {LancarPresencaProps} from './lancarPresencaProps';
import {isFinalizada, type TipoEndereco} from './registroDePresenca';
import {useAbertura} from './useAbertura';
import {chaveDoDia} from './useEnvioDePresenca';
import {useFrequenciaDoDia} from './useFrequenciaDoDia';

export function useEstagioLancarPresencaComponentState(props: LancarPresencaProps) {
  const {estagio, onVoltar} = props;
  const buscarDia = useFrequenciaDoDia(estagio);
  const chegada = useAbertura(props);
  const {abertura} = chegada;
  const hoje = useLoad(async () => {
    await operations.ended(chaveDoDia(estagio));
    // Not the day of the moment: past midnight a shift that is being ended would be gone.
    return buscarDia(abertura);
  });
  // Unseen each time: a shift that is being ended keeps what was typed.
  useReloadAfterSave({fetch: hoje.refresh, refresh: hoje.refresh});
  const [tipoEndereco, setTipoEndereco] = useState<TipoEndereco>();

  // After a night in the background nothing of this holds, unless a shift is still to be ended.
  useOnReturn(() => {
    const frequencia = hoje.data?.frequencia;
    const flEmCurso = (frequencia && !isFinalizada(frequencia)) || operations.isRunning(chaveDoDia(estagio));
    if (!flEmCurso && !abertura.isSame(dayjs(), 'day')) onVoltar();
  });

  return {hoje, chegada, tipoEndereco, setTipoEndereco};
}
