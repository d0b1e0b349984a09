/*
 * Loads the enrolled subjects' study plan and hands it on sorted, with the loading flags and a
 * function to load it again.
 */
import {useMemo} from 'react';

import {useLoad} from '@/core/hooks/useLoad';
import {ordenarCompromissos} from './compromisso';
import {usePlanoEstudoService} from './usePlanoEstudoService';

export function useMeusCompromissosComponentState() {
  const {buscarPlanoEstudoDisciplinasMatriculadas} = usePlanoEstudoService();
  const {data, flFetching, hasFailed, fetch} = useLoad(buscarPlanoEstudoDisciplinasMatriculadas);
  // Until there is data, its empty value is passed on unsorted; sorting runs again when `data`
  // changes.
  const planosEstudo = useMemo(() => data && ordenarCompromissos(data), [data]);
  return {planosEstudo, flFetching, hasFailed, buscarDados: fetch};
}
