import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {hostNoTopo} from '../../../shared/toasts/hostNoTopo';
import {avisos} from '../avisos';

/** Tells how a booking or a deletion ended; whoever has gone on to another screen reads it there in passing. */
export function useAvisoDaAmbientacao() {
  const {setMensagem} = useSharedMensagemModalProvider();
  const isOnTop = useOnTop();
  return (flSucesso: boolean, dsMensagem: string) => {
    if (isOnTop())
      setMensagem({
        flExibir: true,
        dsTitulo: flSucesso ? 'SUCESSO!' : 'OCORREU UM ERRO!',
        dsMensagem,
        dsBotaoPrimario: 'Ok',
      });
    else if (flSucesso) avisos.sucesso(dsMensagem, hostNoTopo());
    else avisos.problema(dsMensagem);
  };
}
