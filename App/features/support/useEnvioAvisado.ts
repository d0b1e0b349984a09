import {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSend} from '@/core/hooks/useSend';
import {useTellIfAway} from '@/core/hooks/useTellIfAway';
import {useAviso} from './useAviso';

/**
 * Works like `useSend`, but also shows the student a message about the outcome. `enviar` returns the title and text
 * of this message. The screen is blocked until the message is visible. If the student has left the screen, the
 * message appears wherever they are.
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
