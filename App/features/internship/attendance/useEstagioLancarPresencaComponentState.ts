import dayjs from 'dayjs';
import {useState} from 'react';

import {operations} from '@/core/hooks/operations';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnReturn} from '@/core/hooks/useOnReturn';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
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
    // Of the day on which the view was opened: a shift that ends after midnight would otherwise disappear.
    return buscarDia(abertura);
  });
  // In the background, so that the form to clock out keeps what the student has typed.
  useReloadAfterSave({fetch: hoje.refresh, refresh: hoje.refresh});
  const [tipoEndereco, setTipoEndereco] = useState<TipoEndereco>();

  // On another day the view is outdated, unless a shift still has to be ended.
  useOnReturn(() => {
    const frequencia = hoje.data?.frequencia;
    const flEmCurso = (frequencia && !isFinalizada(frequencia)) || operations.isRunning(chaveDoDia(estagio));
    if (!flEmCurso && !abertura.isSame(dayjs(), 'day')) onVoltar();
  });

  return {hoje, chegada, tipoEndereco, setTipoEndereco};
}
