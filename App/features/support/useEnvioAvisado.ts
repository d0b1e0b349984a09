import {useHoldScreen} from '../../core/hooks/useHoldScreen';
import {useSend} from '../../core/hooks/useSend';
import {useTellIfAway} from '../../core/hooks/useTellIfAway';
import {useAviso} from './useAviso';

/**
 * `useSend` for what ends with a message, which the sender gives: the screen holds still until it can be read, and it
 * reaches the student wherever he is by then.
 */
export function useEnvioAvisado(enviar: () => Promise<[dsTitulo: string, dsMensagem: string] | undefined>) {
  const avisar = useAviso();
  const tellIfAway = useTellIfAway();
  const {send, flEnviando} = useSend(async () => {
    const fim = await enviar();
    if (fim && !tellIfAway(...fim)) await avisar(...fim);
  });
  useHoldScreen(flEnviando);
  return {send, flEnviando};
}
