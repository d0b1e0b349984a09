import dayjs from 'dayjs';

import type {FrequenciaEstagio} from '@/api/gateway/frequenciaTypes';
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {useEstagioService} from '../useEstagioService';

/** Without `frequencia` the student hasn't clocked in yet. */
interface DiaDeEstagio {
  frequencia?: FrequenciaEstagio;
}

/** By the phone's calendar, because in the evening the date in UTC is already that of the next day. */
export function useFrequenciaDoDia({cdRa, nrContrato}: EstagioAluno) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {wrapperToken, buscarFrequenciaExistente} = useEstagioService();

  return async (dia = dayjs()): Promise<LoadAnswer<DiaDeEstagio>> => {
    const answer = await wrapperToken(async token => {
      const buscar = (ra: string) =>
        buscarFrequenciaExistente(token, ra, nrContrato, dia.format('DD/MM/YYYY'));
      const doUsuario = await buscar(cdUsuario);
      // The contract may have another registration number (R.A.), since a student can have more than one.
      const flOutroRa = doUsuario.ok && !doUsuario.data?.length && cdRa && cdRa !== cdUsuario;
      return flOutroRa ? buscar(cdRa) : doUsuario;
    });
    return answer.ok ? {ok: true, data: {frequencia: answer.data?.[0]}} : {ok: false};
  };
}
