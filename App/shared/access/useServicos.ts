/*
 * Holds the service switches in the global context, so that a refresh started by one screen
 * reaches the others too. refresh fills the list and isActive looks names up in it.
 */
import {useCallback} from 'react';

import {useSharedRequest} from '@/core/hooks/SharedRequests';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isServicoAtivo} from './isServicoAtivo';
import {buscarServicosParaStorage} from './servicos';

export function useServicos() {
  const {flagsControleServico: servicos, setFlagsControleServico} = useGlobalContextService();
  const fetchServicos = useSharedRequest(buscarServicosParaStorage);

  /** If the request fails, all switches count as off. */
  const refresh = useCallback(async () => {
    const isCurrent = captureSession();
    const data = await fetchServicos();
    // Skipped if the session has changed meanwhile, or the next student would get this answer.
    if (isCurrent()) setFlagsControleServico(data ?? null);
    return {ok: data !== undefined, data};
  }, [fetchServicos, setFlagsControleServico]);

  // Turns undefined, from a missing list or an unknown name, into false.
  const isActive = (nmServico: string) => isServicoAtivo(nmServico, servicos) === true;
  return {servicos, isActive, refresh};
}
