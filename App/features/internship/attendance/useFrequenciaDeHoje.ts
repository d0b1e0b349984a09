import dayjs from 'dayjs';

import type {FrequenciaEstagio} from '../../../api/gateway/frequenciaTypes';
import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {useEstagioService} from '../useEstagioService';

/** Without `frequencia` the day hasn't begun. */
export interface Hoje {
  frequencia?: FrequenciaEstagio;
}

/** Looks up what the service holds of this day, by the phone's calendar: in the evening UTC is a day ahead. */
export function useFrequenciaDeHoje({cdRa, nrContrato}: EstagioAluno) {
  const {cdUsuario = ''} = useGlobalContextService();
  const {wrapperToken, buscarFrequenciaExistente} = useEstagioService();

  return async (): Promise<LoadAnswer<Hoje>> => {
    const answer = await wrapperToken(async token => {
      const dia = dayjs().format('DD/MM/YYYY');
      const buscar = (ra: string) => buscarFrequenciaExistente(token, ra, nrContrato, dia);
      const doUsuario = await buscar(cdUsuario);
      // A contract can run under another R.A. of the same student.
      const flOutroRa = doUsuario.ok && !doUsuario.data?.length && cdRa && cdRa !== cdUsuario;
      return flOutroRa ? buscar(cdRa) : doUsuario;
    });
    return answer.ok ? {ok: true, data: {frequencia: answer.data?.[0]}} : {ok: false};
  };
}
