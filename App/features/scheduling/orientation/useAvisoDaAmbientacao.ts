import type {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';

/** Tells the student how a booking or a deletion ended. */
export function useAvisoDaAmbientacao(tellIfAway: ReturnType<typeof useHoldScreen>) {
  const {notify} = useSharedMensagemModalProvider();
  return (flSucesso: boolean, dsMensagem: string) => {
    if (!tellIfAway('Ambientação presencial', dsMensagem))
      notify(flSucesso ? 'SUCESSO!' : 'OCORREU UM ERRO!', dsMensagem);
  };
}
