import {useEffect, useLayoutEffect, useRef} from 'react';

import {type Reloadable, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import type {RouteParams} from '@/core/navigation/routeTypes';

export function useRecargaDaListagem(
  params: RouteParams<'AgendamentoAvaliacaoDigitalScreen'>,
  {fetch, refresh, recarregar}: Reloadable & {recarregar: () => void},
) {
  // In a layout effect, so that the exams of an earlier visit don't appear for a moment.
  useLayoutEffect(() => void fetch(), [fetch]);
  useReloadAfterSave({fetch: recarregar, refresh});

  const anteriores = useRef(params);
  useEffect(() => {
    if (params !== anteriores.current && params?.refreshListagem) fetch();
    anteriores.current = params;
  }, [params, fetch]);
}
