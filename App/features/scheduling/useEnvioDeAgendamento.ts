import {useState} from 'react';

import {type Envio, envioUnico} from '../../core/http/envioUnico';
import {motivoDaRecusa} from './recusa';
import {useUmAgendamentoPorVez} from './useUmAgendamentoPorVez';

/**
 * Sends a booking and tells whether the server has it. Resolves with nothing while another booking is on its way.
 */
export function useEnvioDeAgendamento() {
  const {flEmCurso: flEnviando, umaPorVez} = useUmAgendamentoPorVez();
  const [umaVez] = useState(envioUnico);

  const agendar = (envio: Omit<Envio, 'isAceito'>) =>
    umaPorVez(async () => {
      const isAceito: Envio['isAceito'] = answer => motivoDaRecusa(answer) === undefined;
      const {flEnviado, answer} = await umaVez({...envio, isAceito});
      return {ok: flEnviado, dsMotivo: answer && motivoDaRecusa(answer)};
    });

  return {flEnviando, agendar};
}
