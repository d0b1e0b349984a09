import type {MensagemConversa, NovaMensagem} from '@/api/main/atendimentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Texto} from '@/api/types';
import {recordsOf} from '@/core/basics/recordsOf';
import {ifLoaded} from '@/core/http/ifLoaded';
import {type Outcome, sendOnce} from '@/core/http/sendOnce';
import {isSameId} from '@/core/texts/isSameId';

interface Conversa {
  id: number;
  /** The code of the signed-in student. */
  cdUsuario?: Texto;
  /** All messages loaded so far. Undefined if a message that the student has sent may be missing from them. */
  mensagens?: readonly MensagemConversa[];
}

/**
 * Sends a message exactly once. If the server's answer gets lost, the conversation is loaded to see whether the
 * message has arrived.
 */
export function useEnvioDeMensagem({id, cdUsuario, mensagens}: Conversa) {
  const {postConversa, getConversa} = mainApi();

  return async function enviar(nova: NovaMensagem): Promise<Outcome> {
    const iguais = (lista: readonly MensagemConversa[]) =>
      lista
        .filter(
          ({cdUser, text, idCentralAnexo}) =>
            isSameId(cdUser, cdUsuario) &&
            text === nova.text &&
            String(idCentralAnexo ?? '') === String(nova.idCentralAnexo ?? ''),
        )
        .map(mensagem => mensagem.id);
    const desfecho = await sendOnce({
      key: `mensagem ${id} ${JSON.stringify(nova)}`,
      send: () => postConversa(id, nova),
      findRecords: () => ifLoaded(getConversa(id), conversa => iguais(recordsOf(conversa))),
      recordsBefore: mensagens && iguais(mensagens),
    });
    // `sendOnce` sends nothing if it finds the message on the server, because an earlier attempt may have succeeded.
    // But if the student has already seen that message in the conversation, they want to send the same text once
    // more.
    const flVista =
      desfecho.end === 'enviado' && mensagens?.some(mensagem => mensagem.id === desfecho.record);
    return flVista ? enviar(nova) : desfecho;
  };
}
