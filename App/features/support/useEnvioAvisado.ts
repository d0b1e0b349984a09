import {useId} from 'react';

import {useOperation} from '../../core/hooks/operations';
import {useHoldScreen} from '../../core/hooks/useHoldScreen';
import {useAviso} from './useAviso';

/**
 * Sends what ends with a message, which the sender gives: the screen holds still until it can be read, and it reaches
 * the student wherever he is by then.
 */
export function useEnvioAvisado(enviar: () => Promise<[dsTitulo: string, dsMensagem: string] | undefined>) {
  const avisar = useAviso();
  const {isRunning: flEnviando, once} = useOperation(useId());
  const tellIfAway = useHoldScreen(flEnviando);
  const send = () =>
    once(async () => {
      const fim = await enviar();
      if (fim && !tellIfAway(...fim)) await avisar(...fim);
    });
  return {send, flEnviando};
}
