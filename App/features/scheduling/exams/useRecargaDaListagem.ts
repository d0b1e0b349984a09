import {useEffect, useLayoutEffect, useRef} from 'react';

import {type Releitura, useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import type {RouteParams} from '../../../core/navigation/routeTypes';

/**
 * Loads the list when it opens, when it is asked for again, and when a booking that ended under another screen is to
 * be seen on it.
 */
export function useRecargaDaListagem(
  params: RouteParams<'AgendamentoAvaliacaoDigitalScreen'>,
  {fetch, refresh, recarregar}: Releitura & {recarregar: () => void},
) {
  // Before the first drawing, which would show what an earlier visit has left.
  useLayoutEffect(() => void fetch(), [fetch]);
  useReloadAfterSave({fetch: recarregar, refresh});

  const anteriores = useRef(params);
  useEffect(() => {
    if (params !== anteriores.current && params?.refreshListagem) fetch();
    anteriores.current = params;
  }, [params, fetch]);
}
