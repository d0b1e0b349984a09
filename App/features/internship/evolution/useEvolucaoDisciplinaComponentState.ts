import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useEstagioService} from '../useEstagioService';

/** An answer without a body isn't a failure: the contract's own data still show. */
export function useEvolucaoDisciplinaComponentState({cdRa, nrContrato}: EstagioAluno) {
  const {wrapperToken, buscarEvolucaoEstagio} = useEstagioService();
  return useLoad(
    async () => {
      const answer = await wrapperToken(token => buscarEvolucaoEstagio(token, cdRa ?? '', nrContrato));
      return answer.ok ? {ok: true, data: answer.data ?? {}} : {ok: false};
    },
    {key: nrContrato},
  );
}
