import {useState} from 'react';

import {type Envio, envioUnico} from '../../core/http/envioUnico';
import {motivoDaRecusa} from './recusa';
import {useUmPorVez} from './useUmPorVez';

/**
 * Sends a booking and tells whether the server has it. Resolves with nothing while another booking is on its way.
 */
export function useEnvioDeAgendamento() {
  const {flEnviando, umPorVez} = useUmPorVez();
  const [umaVez] = useState(envioUnico);

  const agendar = (envio: Omit<Envio, 'isAceito'>) =>
    umPorVez(async () => {
      const isAceito: Envio['isAceito'] = answer => motivoDaRecusa(answer) === undefined;
      const {flEnviado, answer} = await umaVez({...envio, isAceito});
      return {ok: flEnviado, dsMotivo: answer && motivoDaRecusa(answer)};
    });

  return {flEnviando, agendar};
}
