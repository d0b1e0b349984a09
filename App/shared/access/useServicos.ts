import {useCallback} from 'react';

import {useSharedRequest} from '@/core/hooks/SharedRequests';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isServicoAtivo} from './isServicoAtivo';
import {buscarServicosParaStorage} from './servicos';

/**
 * The service switches, with which the university turns parts of the app on and off. All screens share the list that
 * was fetched last in this session.
 */
export function useServicos() {
  const {flagsControleServico: servicos, setFlagsControleServico} = useGlobalContextService();
  const fetchServicos = useSharedRequest(buscarServicosParaStorage);

  /**
   * Fetches the service switches again, for all screens. Screens that need the latest switches call
   * `useLoad(refresh)`, which does this when they open. If the request fails, all switches count as off.
   */
  const refresh = useCallback(async () => {
    const isCurrent = captureSession();
    const data = await fetchServicos();
    if (isCurrent()) setFlagsControleServico(data ?? null);
    return {ok: data !== undefined, data};
  }, [fetchServicos, setFlagsControleServico]);

  const isActive = (nmServico: string) => isServicoAtivo(nmServico, servicos) === true;
  return {servicos, isActive, refresh};
}
