import {useEffect, useLayoutEffect, useRef} from 'react';

import {type Reloadable, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import type {RouteParams} from '@/core/navigation/routeTypes';

/**
 * Loads the list of exams when it opens, when another screen opens it with `refreshListagem`, and after a booking or
 * cancellation that ended while another screen covered the list.
 */
export function useRecargaDaListagem(
  params: RouteParams<'AgendamentoAvaliacaoDigitalScreen'>,
  {fetch, refresh, recarregar}: Reloadable & {recarregar: () => void},
) {
  // Starts the load in a layout effect, which runs before the screen is drawn. The screen thus shows placeholders
  // from the start, and not the exams of an earlier visit for a moment.
  useLayoutEffect(() => void fetch(), [fetch]);
  useReloadAfterSave({fetch: recarregar, refresh});

  const anteriores = useRef(params);
  useEffect(() => {
    if (params !== anteriores.current && params?.refreshListagem) fetch();
    anteriores.current = params;
  }, [params, fetch]);
}
