import {pause} from '@/core/basics/pause';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {MESSAGE_DELAY} from '@/shared/messages/useMessageState';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';

/**
 * Gives a function that shows a message. If another screen covers this one, the message appears when the student
 * comes back. Otherwise it appears after a short delay. The promise resolves after this delay, so that a button can
 * stay blocked until then and isn't pressed a second time.
 */
export function useAviso() {
  const avisar = useWhenOnTop(useSharedMensagemModalProvider().notify);
  return async (dsTitulo: string, dsMensagem?: string): Promise<void> => {
    avisar(dsTitulo, dsMensagem);
    await pause(MESSAGE_DELAY);
  };
}
