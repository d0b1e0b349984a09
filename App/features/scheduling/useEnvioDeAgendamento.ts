import {type Envio, envioUnico} from '../../core/http/envioUnico';
import {isDecidido} from '../../core/http/isDecidido';
import type {ApiResponse} from '../../core/http/types';
import {motivoDaRecusa} from './recusa';
import {useUmAgendamentoPorVez} from './useUmAgendamentoPorVez';

const isAceito = (answer: ApiResponse) => motivoDaRecusa(answer) === undefined;
const isRecusado = (answer: ApiResponse) => Boolean(motivoDaRecusa(answer)) || isDecidido(answer);

/**
 * Sends a booking and tells whether the server has it. Resolves with nothing while another booking is on its way, and
 * where the student has read that nobody can tell.
 */
export function useEnvioDeAgendamento() {
  const {isRunning: flEnviando, once} = useUmAgendamentoPorVez();

  const agendar = (envio: Omit<Envio, 'isAceito' | 'isRecusado'>) =>
    once(async () => {
      const {fim, answer} = await envioUnico({...envio, isAceito, isRecusado});
      return fim === 'incerto'
        ? undefined
        : {ok: fim === 'enviado', dsMotivo: answer && motivoDaRecusa(answer)};
    });

  return {flEnviando, agendar};
}
