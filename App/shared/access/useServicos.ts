import {useCallback} from 'react';

import {useSharedRequest} from '../../core/hooks/SharedRequests';
import {captureSession} from '../../core/session/captureSession';
import {useGlobalContextService} from '../../core/session/GlobalContextProvider';
import {isServicoAtivo} from './isServicoAtivo';
import {buscarServicosParaStorage} from './servicos';

/** The switches that the university sets for the services of the app, as this session's latest answer has them. */
export function useServicos() {
  const {flagsControleServico: servicos, setFlagsControleServico} = useGlobalContextService();
  const fetchServicos = useSharedRequest(buscarServicosParaStorage);

  /** Asks again, for all screens: `useLoad(refresh)` does so when a screen opens. After a failure all are off. */
  const refresh = useCallback(async () => {
    const isCurrent = captureSession();
    const data = await fetchServicos();
    if (isCurrent()) setFlagsControleServico(data ?? null);
    return {ok: data !== undefined, data};
  }, [fetchServicos, setFlagsControleServico]);

  const isActive = (nmServico: string) => isServicoAtivo(nmServico, servicos) === true;
  return {servicos, isActive, refresh};
}
