import {useCallback} from 'react';

import {useSharedRequest} from '../../core/hooks/SharedRequests';
import {useGlobalContextService} from '../../core/session/GlobalContextProvider';
import {naSessao} from '../../core/session/naSessao';
import {isServicoAtivo} from './isServicoAtivo';
import {buscarServicosParaStorage} from './servicos';

/** The switches that the university sets for the services of the app, as this session's latest answer has them. */
export function useServicos() {
  const {flagsControleServico: servicos, setFlagsControleServico} = useGlobalContextService();
  const buscarServicos = useSharedRequest(buscarServicosParaStorage);

  /** Asks again, for all screens: `useLoad(atualizar)` does so when a screen opens. After a failure all are off. */
  const atualizar = useCallback(async () => {
    const isCurrent = naSessao();
    const data = await buscarServicos();
    if (isCurrent()) setFlagsControleServico(data ?? null);
    return {ok: data !== undefined, data};
  }, [buscarServicos, setFlagsControleServico]);

  const isAtivo = (nmServico: string) => isServicoAtivo(nmServico, servicos) === true;
  return {servicos, isAtivo, atualizar};
}
