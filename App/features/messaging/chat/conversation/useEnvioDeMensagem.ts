import type {MensagemConversa, NovaMensagem} from '../../../../api/main/atendimentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import type {Texto} from '../../../../api/types';
import {type Desfecho, envioUnico} from '../../../../core/http/envioUnico';
import {ifLoaded} from '../../../../core/http/ifLoaded';
import {registros} from '../../../../core/http/registros';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';

interface Conversa {
  id: number;
  /** Who writes. */
  cdUsuario?: Texto;
  /** All messages so far; none where one that was sent may be missing. */
  mensagens?: readonly MensagemConversa[];
}

/** Sends a message once: where its answer got lost, the conversation itself tells. */
export function useEnvioDeMensagem({id, cdUsuario, mensagens}: Conversa) {
  const {postConversa, getConversa} = useMainApi();

  return async function enviar(nova: NovaMensagem): Promise<Desfecho> {
    const iguais = (lista: readonly MensagemConversa[]) =>
      lista
        .filter(
          ({cdUser, text, idCentralAnexo}) =>
            mesmoCodigo(cdUser, cdUsuario) &&
            text === nova.text &&
            String(idCentralAnexo ?? '') === String(nova.idCentralAnexo ?? ''),
        )
        .map(mensagem => mensagem.id);
    const desfecho = await envioUnico({
      chave: `mensagem ${id} ${JSON.stringify(nova)}`,
      enviar: () => postConversa(id, nova),
      procurar: () => ifLoaded(getConversa(id), conversa => iguais(registros(conversa))),
      antes: mensagens && iguais(mensagens),
    });
    // One that the student could see had arrived before the app was closed: he means the same words anew.
    const flVista =
      desfecho.fim === 'enviado' && mensagens?.some(mensagem => mensagem.id === desfecho.registro);
    return flVista ? enviar(nova) : desfecho;
  };
}
