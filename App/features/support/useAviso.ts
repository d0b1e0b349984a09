import {pause} from '../../core/hooks/pause';
import {useWhenOnTop} from '../../core/hooks/useWhenOnTop';
import {ESPERA_DA_MENSAGEM} from '../../shared/messages/useMensagemState';
import {useSharedMensagemModalProvider} from '../../shared/messages/useSharedMensagemModalProvider';

/**
 * Tells the student how something ended, at the latest when he is back on this screen. Resolves once the message can
 * be seen: a button that is free before that would be pressed a second time.
 */
export function useAviso() {
  const avisar = useWhenOnTop(useSharedMensagemModalProvider().avisar);
  return async (dsTitulo: string, dsMensagem: string): Promise<void> => {
    avisar(dsTitulo, dsMensagem);
    await pause(ESPERA_DA_MENSAGEM);
  };
}
