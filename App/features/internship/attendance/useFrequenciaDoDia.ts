import dayjs from 'dayjs';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {useEstagioService} from '../useEstagioService';

/** Without `frequencia` it hasn't begun. */
export interface DiaDeEstagio {
  frequencia?: FrequenciaEstagio;
}

/**
 * Looks up what the service holds of a day, which is today unless the caller says otherwise. The phone's calendar counts:
 * in the evening UTC is a day ahead.
 */
export function useFrequenciaDoDia({cdRa, nrContrato}: EstagioAluno) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {wrapperToken, buscarFrequenciaExistente} = useEstagioService();

  return async (dia = dayjs()): Promise<LoadAnswer<DiaDeEstagio>> => {
    const answer = await wrapperToken(async token => {
      const buscar = (ra: string) =>
        buscarFrequenciaExistente(token, ra, nrContrato, dia.format('DD/MM/YYYY'));
      const doUsuario = await buscar(cdUsuario);
      // A contract can run under another R.A. of the same student.
      const flOutroRa = doUsuario.ok && !doUsuario.data?.length && cdRa && cdRa !== cdUsuario;
      return flOutroRa ? buscar(cdRa) : doUsuario;
    });
    return answer.ok ? {ok: true, data: {frequencia: answer.data?.[0]}} : {ok: false};
  };
}
