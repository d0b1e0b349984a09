import {pause} from '@/core/basics/pause';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {MESSAGE_DELAY} from '@/shared/messages/useMessageState';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';

/** Resolves after the delay with which messages open, so that a button can stay blocked until then. */
export function useAviso() {
  const avisar = useWhenOnTop(useSharedMensagemModalProvider().notify);
  return async (dsTitulo: string, dsMensagem?: string): Promise<void> => {
    avisar(dsTitulo, dsMensagem);
    await pause(MESSAGE_DELAY);
  };
}
