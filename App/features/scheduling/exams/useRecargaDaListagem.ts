import {useEffect, useLayoutEffect, useRef} from 'react';

import {type Reloadable, useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import type {RouteParams} from '../../../core/navigation/routeTypes';

/**
 * Loads the list of exams when it opens, when another screen opens it with `refreshListagem`, and after a booking or
 * cancellation that ended while another screen covered the list.
 */
export function useRecargaDaListagem(
  params: RouteParams<'AgendamentoAvaliacaoDigitalScreen'>,
  {fetch, refresh, recarregar}: Reloadable & {recarregar: () => void},
) {
  // Starts the load before the first render is visible. Otherwise the exams of an earlier visit would appear for a
  // moment.
  useLayoutEffect(() => void fetch(), [fetch]);
  useReloadAfterSave({fetch: recarregar, refresh});

  const anteriores = useRef(params);
  useEffect(() => {
    if (params !== anteriores.current && params?.refreshListagem) fetch();
    anteriores.current = params;
  }, [params, fetch]);
}
